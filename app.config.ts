// Expo reads this file as it stands on Node.js 20: no type annotations here.

const version = '2.23.4';

/** Everything that differs between builds. The app reads it through `src/platform/build.ts`. */
export const buildSettings = {
  version,
  apiUrl: process.env.API_URL ?? 'http://localhost:8080',
  environment: process.env.ENVIRONMENT ?? 'development',
};

export default {
  name: 'ZORBIN',
  slug: 'zorbin',
  version,
  scheme: 'zorbin',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'vn.zorbin.customer', supportsTablet: false },
  android: { package: 'vn.zorbin.customer' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: buildSettings,
};
