// Expo reads this file as it stands on Node.js 20: no type annotations here.

const version = '2.23.4';

/** Everything that differs between builds. The app reads it through `src/platform/build.ts`. */
export const buildSettings = {
  version,
  /** Which build of that version each kind of phone has. */
  androidBuildNumber: process.env.ANDROID_BUILD_NUMBER ?? '1',
  iosBuildNumber: process.env.IOS_BUILD_NUMBER ?? '1',
  /** Links that begin with it belong to the app. At most six letters. */
  scheme: 'zorbin',
  apiUrl: process.env.API_URL ?? 'http://localhost:8080',
  /** Whoever names a service builds for customers, unless told otherwise. Only the local service does without TLS. */
  environment: process.env.ENVIRONMENT ?? (process.env.API_URL?.startsWith('https:') ? 'production' : 'development'),
  /** Pages on its sub-domains are the service's own: they learn who the customer is, and may call the app. */
  webDomain: process.env.WEB_DOMAIN ?? 'zorbin.localhost',
  /** The service's public web site. Empty: the local service has one. */
  siteUrl: process.env.SITE_URL ?? '',
  /** Where customers find help, when the service's settings don't say; a page for each language lies there. Empty: the local service has one. */
  helpUrl: process.env.HELP_URL ?? '',
  /** Shows a position on a map where the phone has no map app. */
  mapsHost: process.env.MAPS_HOST ?? 'www.google.com',
  /** Draws still maps, for the key of each kind of phone. Empty: the local service does. */
  staticMapsUrl: process.env.STATIC_MAPS_URL ?? '',
  staticMapsKeyIos: process.env.GOOGLE_STATIC_MAPS_API_KEY_IOS ?? '',
  staticMapsKeyAndroid: process.env.GOOGLE_STATIC_MAPS_API_KEY_ANDROID ?? '',
  /** Where short links of the attribution service begin, its domain, and the template they name. Empty: the local service makes them. */
  shortLinkUrl: process.env.SHORT_LINK_URL ?? '',
  shortLinkDomain: process.env.SHORT_LINK_DOMAIN ?? '',
  shortLinkTemplate: process.env.SHORT_LINK_TEMPLATE ?? 'zrbn',
  /** Who the app is to the wallets whose kits it holds. */
  zaloPayAppId: process.env.ZALOPAY_APP_ID ?? '791',
  vnpayTerminalCode: process.env.VNPAY_TERMINAL_CODE ?? 'WGQMXL72',
  /** Where ViettelPay links wallets. Empty: the local service plays it. */
  viettelPayUrl: process.env.VIETTELPAY_URL ?? '',
  /** The origins at which cards are entered, by comma. Empty: the local service plays one; a build for customers takes no cards there. */
  cardGateways: process.env.CARD_GATEWAYS ?? '',
  /** Answers with advertisements. Empty: the local service does. */
  nativeAdsUrl: process.env.API_NATIVE_ADS ?? '',
  /** Where people write about parcels. */
  expressEmail: process.env.EXPRESS_EMAIL ?? 'express@zorbin.example',
  /** The merchants of the two brands whose events are counted apart, by id. */
  drowselMerchantIds: process.env.DROWSEL_MERCHANT_IDS ?? 'com-tam-co-ut',
  nannoorMerchantIds: process.env.NANNOOR_MERCHANT_IDS ?? 'pho-hai-ba',
  /** Android apps that run a second copy of others, by package, unless the service names them. */
  cloneAppPackages: process.env.CLONE_APP_PACKAGES ?? Array.from({ length: 26 }, (_, index) => `com.example.cloner${index + 1}`).join(),
};

export default {
  name: 'ZORBIN',
  slug: 'zorbin',
  version,
  scheme: buildSettings.scheme,
  orientation: 'portrait',
  icon: './src/assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'vn.zorbin.customer',
    buildNumber: buildSettings.iosBuildNumber,
    supportsTablet: false,
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: 'vn.zorbin.customer',
    versionCode: Number(buildSettings.androidBuildNumber),
    allowBackup: false,
    // Libraries ask for these; the app uses none of them. Older phones need WRITE_EXTERNAL_STORAGE for the camera and to save photos.
    blockedPermissions: [
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_AUDIO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
    adaptiveIcon: {
      foregroundImage: './src/assets/adaptive-icon.png',
      monochromeImage: './src/assets/adaptive-icon.png',
      backgroundColor: '#3AC5C9',
    },
    config: { googleMaps: { apiKey: process.env.GOOGLE_MAPS_API_KEY ?? '' } },
  },
  web: { bundler: 'metro', output: 'single' },
  // What an iPhone says when it asks for the customer's leave.
  locales: { en: './src/i18n/phone/en.json', vi: './src/i18n/phone/vi.json' },
  plugins: ['expo-tracking-transparency', ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 180, backgroundColor: '#3AC5C9' }]],
  experiments: { reactCompiler: true },
  extra: buildSettings,
};
