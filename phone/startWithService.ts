import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import config, { buildSettings } from '../app.config';
import { resetService } from '../service/desk';
import { createServer } from '../service/server';
import type { Kind } from './nativeModules';
import type { PushData } from './pushes';
import { startPhone } from './startPhone';

/** Starts a phone's program with a service of its own until the end of the test. `settings` replace the build's; a pressed `push` starts it. */
export async function startWithService(kind: Kind, settings: Partial<typeof buildSettings> = {}, push?: PushData) {
  resetService();
  const server = await createServer();
  const service = await server.listen({ port: 0, host: '127.0.0.1' });
  const folder = `dist/phone/plain/_expo/static/js/${kind}`;
  const [program = ''] = readdirSync(folder);
  const phone = await startPhone({
    kind,
    program: join(folder, program),
    manifest: {
      ...config,
      android: { ...config.android, config: { googleMaps: { apiKey: settings.hasAndroidMaps ? 'key' : '' } } },
      extra: { ...buildSettings, apiUrl: service, ...settings },
    },
    push,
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
  /** Opens home for the first time, and signs in there. */
  async function signIn() {
    await phone.press('Later, let me explore the food first.');
    await phone.see('Phở Hai Bà');
    await desk('phone', 'signIn');
    await phone.see('Silver');
  }
  /** Signs in, puts a dish into the basket and goes to its checkout. */
  async function openCheckout() {
    await desk('merchant', 'isOpenDayAndNight', true);
    await signIn();
    phone.openLink('zorbin://merchant?merchantId=com-tam-co-ut');
    await phone.press('Cơm tấm sườn non');
    await phone.press('Add ·');
    await phone.press('Checkout ·');
    await phone.see('order_button');
  }
  return { ...phone, desk, signIn, openCheckout };
}
