import config from '../vitest.config.mts';

export default {
  ...config,
  test: { include: ['bench/**/*.bench.ts'], testTimeout: 300_000, fileParallelism: false, disableConsoleIntercept: true },
};
