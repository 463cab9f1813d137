import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

// Tests use the city's time zone on every machine.
process.env.TZ = 'Asia/Ho_Chi_Minh';

export default defineConfig({
  resolve: {
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    extensions: ['.node.ts', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    include: ['*.test.ts', 'src/**/*.test.ts', 'service/**/*.test.ts'],
    // Long enough for a slow, busy machine.
    testTimeout: 240_000,
    // Test files share loaded modules, because loading them takes longer than the tests. For the same reason few workers are faster.
    isolate: false,
    maxWorkers: '50%',
    setupFiles: 'src/app/beforeTests.node.ts',
  },
});
