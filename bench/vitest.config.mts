import config from '../vitest.config.mts';

/** With a seed this runs a random day instead of the measurements. */
const kind = process.env.SEED ? 'day' : 'bench';

export default {
  ...config,
  test: { include: [`bench/**/*.${kind}.ts`], testTimeout: 300_000, fileParallelism: false, disableConsoleIntercept: true },
};
