import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

// The city's own time, wherever the tests run.
process.env.TZ = 'Asia/Ho_Chi_Minh';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    extensions: ['.node.ts', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    include: ['src/**/*.test.ts', 'service/**/*.test.ts'],
    // Enough for a slow machine with much else to do.
    testTimeout: 60_000,
    // Files share the modules that are loaded: loading them takes longer than the tests. So few workers are fast ones.
    isolate: false,
    maxWorkers: '50%',
    setupFiles: 'src/app/beforeTests.node.ts',
  },
});
