import { resolve } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { createServer } from '../service/server';

const program = {
  executablePath: process.env.CHROMIUM,
  args: [
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    // Without this, an observed browser parses the whole program again for each error that a library throws and catches.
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

/** A browser that keeps its cache, like a customer's. Browsers from `openBrowser` start with an empty one. */
export const openLastingBrowser = () => chromium.launchPersistentContext('', { ...program, ...phone });

/** Makes the page's processor slower by this factor. */
export async function slow(page: Page, times: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Opens pages of a built folder in phone size with a slower processor, served by the local service. */
export async function openBrowser(appFolder: string) {
  const server = await createServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser = await chromium.launch(program);

  return {
    address,
    /** Sets a field of an area at the desk, or presses one of its buttons. */
    desk: (area: string, control: string, value?: string) =>
      fetch(`${address}/desk/controls/${area}/${control}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ value }),
      }),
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
