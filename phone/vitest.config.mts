import config from '../vitest.config.mts';

export default { ...config, test: { include: ['phone/**/*.test.ts'], testTimeout: config.test?.testTimeout } };
