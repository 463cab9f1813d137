import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, onTestFinished, test } from 'vitest';
import config, { buildSettings } from '../app.config';
import { resetService } from '../service/desk';
import { createServer } from '../service/server';
import type { Kind } from './nativeModules';
import { startPhone } from './startPhone';

async function start(kind: Kind) {
  resetService();
  const server = await createServer();
  const service = await server.listen({ port: 0, host: '127.0.0.1' });
  const folder = `dist/phone/plain/_expo/static/js/${kind}`;
  const [program = ''] = readdirSync(folder);
  const phone = await startPhone({
    kind,
    program: join(folder, program),
    manifest: { ...config, extra: { ...buildSettings, apiUrl: service } },
  });
  onTestFinished(async () => {
    phone.stop();
    await server.close();
  });
  const desk = (area: string, control: string, value?: unknown) =>
    fetch(`${service}/desk/controls/${area}/${control}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ value }),
    });
  return { ...phone, desk };
}

describe.each(['android', 'ios'] as const)('on %s', (kind) => {
  test('a new customer finds food, signs in and orders it', async () => {
    const { press, see, desk, failures } = await start(kind);
    await desk('merchant', 'isOpenDayAndNight', true);
    await press('Later, let me explore the food first.');
    await press('Bánh Mì Bảy Hương');
    await press('Bánh mì thịt nướng');
    await press('Medium');
    await press('Add ·');
    await see('Checkout ·');
    await desk('phone', 'signIn');
    await see('Silver');
    await press('Checkout ·');
    await press('order_button');
    await see('We are looking for a rider');
    await see('Late-night phở');
    expect(failures).toEqual([]);
  });

  test('a customer finds their page, and the wheels that turn to a birthday', async () => {
    const { press, see, desk, failures } = await start(kind);
    await press('Later, let me explore the food first.');
    await see('Phở Hai Bà');
    await desk('phone', 'signIn');
    await press('nav_mypage');
    await see('Nguyễn Thị Lan');
    await press('profile_card');
    await press('Date of birth');
    await see('So that we’ll never forget your birthday');
    for (const part of ['30', 'April', '1996']) await see(part);
    await press('Save');
    await see('My Account');
    expect(failures).toEqual([]);
  });
});
