import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

/** Journeys through the app at phone size. `scripts/test.mjs` sets the browser. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  forbidOnly: Boolean(process.env.CI),
  // Long enough for a slow, busy machine: only failing journeys need so much.
  timeout: 240_000,
  expect: { timeout: 45_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    // A missing element fails with its own name, before the journey's time is up.
    actionTimeout: 60_000,
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    // Covered screens stay in the page, and a press would wait for ever for what lies on them.
    locateOnlyVisible: true,
    // During an animation the last screen can still be seen, so that elements would be found twice.
    contextOptions: { reducedMotion: 'reduce' },
    geolocation: { latitude: 10.7668822, longitude: 106.7255514 },
    permissions: ['geolocation'],
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
