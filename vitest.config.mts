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
    testTimeout: 10_000,
  },
});
