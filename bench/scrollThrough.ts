import type { Page } from '@playwright/test';

/** Scrolls slowly, then fast to the end, and back up. */
export async function scrollThrough(page: Page) {
  await page.mouse.move(180, 500);
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, 80);
    await page.waitForTimeout(16);
  }
  const session = await page.context().newCDPSession(page);
  for (const yDistance of [-12_000, 6000]) {
    await session.send('Input.synthesizeScrollGesture', { x: 180, y: 400, yDistance, speed: 4000, gestureSourceType: 'mouse' });
  }
}
