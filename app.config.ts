// Expo reads this file as it stands on Node.js 20: no type annotations here.

const version = '2.23.4';

/** Everything that differs between builds. The app reads it through `src/platform/build.ts`. */
export const buildSettings = {
  version,
  apiUrl: process.env.API_URL ?? 'http://localhost:8080',
  environment: process.env.ENVIRONMENT ?? 'development',
  /** Where short links of the attribution service begin, its domain, and the template they name. Empty: the local service makes them. */
  shortLinkUrl: process.env.SHORT_LINK_URL ?? '',
  shortLinkDomain: process.env.SHORT_LINK_DOMAIN ?? '',
  shortLinkTemplate: process.env.SHORT_LINK_TEMPLATE ?? 'zrbn',
  /** The merchants of the two brands whose events are counted apart, by id. */
  drowselMerchantIds: process.env.DROWSEL_MERCHANT_IDS ?? 'com-tam-co-ut',
  nannoorMerchantIds: process.env.NANNOOR_MERCHANT_IDS ?? 'pho-hai-ba',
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
