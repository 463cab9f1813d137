import { expect, test } from 'vitest';
import { openWallet } from './wallets';

test('a wallet whose scheme isn’t known fails with the local service as it would on a phone', async () => {
  await expect(openWallet('newpay://pay?token=1')).rejects.toThrow('newpay');
});
