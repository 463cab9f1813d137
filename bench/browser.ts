import { resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { createServer } from '../service/server';

const program = {
  executablePath: process.env.CHROMIUM,
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    // Else a browser that is watched reads the whole program again at each error that a library throws and catches.
    '--js-flags=--no-enable-lazy-source-positions',
  ],
};

const phone = {
  viewport: { width: 375, height: 812 },
  hasTouch: true,
  isMobile: true,
  geolocation: { latitude: 10.7668822, longitude: 106.7255514 },
  permissions: ['geolocation'],
};

/** A browser that keeps files, and what it has compiled of them, as a customer's own does. Those of `openBrowser` begin with nothing. */
export const openLastingBrowser = () => chromium.launchPersistentContext('', { ...program, ...phone });

/** Gives the page a processor that is so many times slower. */
export async function slow(page: Page, times: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Opens pages of one built folder, as the local service serves it, at phone size and with a slowed processor. */
export async function openBrowser(appFolder: string) {
  const server = await createServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch(program);

  return {
    address,
    async withPage<Result>(slowedBy: number, use: (page: Page) => Promise<Result>) {
      const context = await browser.newContext(phone);
      const page = await context.newPage();
      await slow(page, slowedBy);
      const result = await use(page);
      await context.close();
      return result;
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
