import { expect, test } from 'vitest';
import { seedMerchants } from '../seed/merchants/seedMerchants';
import { serveTests } from '../serveTests';

const { inject } = serveTests();

test('the fullest table has a picture too', async () => {
  const [fullest = ''] = seedMerchants()
    .map(({ imageUrl }) => imageUrl ?? '')
    .sort((one, other) => other.length - one.length);
  expect(await inject({ url: fullest })).toMatchObject({ statusCode: 200, headers: { 'content-type': 'image/webp' } });
});
