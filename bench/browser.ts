import { resolve } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { createServer } from '../service/server';

/** Gives the page a processor that is so many times slower. */
export async function slow(page: Page, times: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: times });
}

/** Opens pages of one built folder, as the local service serves it, at phone size and with a slowed processor. */
export async function openBrowser(appFolder: string) {
  const server = await createServer({ appFolder: resolve(appFolder) });
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
  });

  return {
    address,
    async withPage<Result>(slowedBy: number, use: (page: Page) => Promise<Result>) {
      const context = await browser.newContext({
        viewport: { width: 375, height: 812 },
        hasTouch: true,
        isMobile: true,
        geolocation: { latitude: 10.7668822, longitude: 106.7255514 },
        permissions: ['geolocation'],
      });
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
