import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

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
