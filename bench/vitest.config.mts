import config from '../vitest.config.mts';

/** With a seed, a random day is played instead of measuring. */
const kind = process.env.SEED ? 'day' : 'bench';

export default {
  ...config,
  test: { include: [`bench/**/*.${kind}.ts`], testTimeout: 300_000, fileParallelism: false, disableConsoleIntercept: true },
};
