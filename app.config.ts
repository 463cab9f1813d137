// Expo reads this file as it stands on Node.js 20: no type annotations here.

const version = '2.23.4';

/** Everything that differs between builds. The app reads it through `src/platform/build.ts`. */
export const buildSettings = {
  version,
  /** The build number for each kind of phone. */
  androidBuildNumber: process.env.ANDROID_BUILD_NUMBER ?? '1',
  iosBuildNumber: process.env.IOS_BUILD_NUMBER ?? '1',
  /** The scheme of the app's own links. At most six letters. */
  scheme: 'zorbin',
  apiUrl: process.env.API_URL ?? 'http://localhost:8080',
  /** A build with the address of a real service (TLS) is one for customers, unless ENVIRONMENT says otherwise. */
  environment: process.env.ENVIRONMENT ?? (process.env.API_URL?.startsWith('https:') ? 'production' : 'development'),
  /** A build for trying out what isn't switched on for customers yet. */
  isStaging: Boolean(process.env.STAGING),
  /** Pages on its sub-domains are the service's own: they learn who the customer is, and may call the app. */
  webDomain: process.env.WEB_DOMAIN ?? 'zorbin.localhost',
  /** The service's public web site. Empty: the local service has one. */
  siteUrl: process.env.SITE_URL ?? '',
  /** Help pages, one for each language, used when the service's settings name none. Empty: the local service has some. */
  helpUrl: process.env.HELP_URL ?? '',
  /** Shows a position on a map where the phone has no map app. */
  mapsHost: process.env.MAPS_HOST ?? 'www.google.com',
  /** Whether Android can show its own maps, which need GOOGLE_MAPS_API_KEY. Otherwise still maps replace them. */
  hasAndroidMaps: Boolean(process.env.GOOGLE_MAPS_API_KEY),
  /** The service that draws still maps, with a key for each kind of phone. Empty: the local service draws them. */
  staticMapsUrl: process.env.STATIC_MAPS_URL ?? '',
  staticMapsKeyIos: process.env.GOOGLE_STATIC_MAPS_API_KEY_IOS ?? '',
  staticMapsKeyAndroid: process.env.GOOGLE_STATIC_MAPS_API_KEY_ANDROID ?? '',
  /** The start and the domain of the attribution service's short links, and the template for them. Empty: the local service makes them. */
  shortLinkUrl: process.env.SHORT_LINK_URL ?? '',
  shortLinkDomain: process.env.SHORT_LINK_DOMAIN ?? '',
  shortLinkTemplate: process.env.SHORT_LINK_TEMPLATE ?? 'zrbn',
  /** The app's ids at the wallets whose kits it includes. */
  zaloPayAppId: process.env.ZALOPAY_APP_ID ?? '791',
  vnpayTerminalCode: process.env.VNPAY_TERMINAL_CODE ?? 'WGQMXL72',
  /** The gateway with the page on which a ViettelPay wallet is linked, without that page's path. Empty: the local service has one. */
  viettelPayUrl: process.env.VIETTELPAY_URL ?? '',
  /** The origins of the card gateways, separated by commas. Empty: the local service has one; a build for customers then takes no cards. */
  cardGateways: process.env.CARD_GATEWAYS ?? '',
  /** Another service for advertisements. Empty: the service itself has some. */
  nativeAdsUrl: process.env.API_NATIVE_ADS ?? '',
  /** The address for questions about parcels. */
  expressEmail: process.env.EXPRESS_EMAIL ?? 'express@zorbin.example',
  /** The ids of the merchants of two brands whose events are counted separately. */
  drowselMerchantIds: process.env.DROWSEL_MERCHANT_IDS ?? 'com-tam-co-ut',
  nannoorMerchantIds: process.env.NANNOOR_MERCHANT_IDS ?? 'pho-hai-ba',
  /** Android apps that run second copies of other apps, by package. The service's settings can replace the list. */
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
    // The developer team that signs the app. A choice in Xcode is lost when the project is written again.
    appleTeamId: process.env.APPLE_TEAM_ID,
    supportsTablet: false,
    // Nothing is encrypted but by TLS and iOS itself.
    config: { usesNonExemptEncryption: false },
    infoPlist: { CFBundleAllowMixedLocalizations: true },
  },
  android: {
    package: 'vn.zorbin.customer',
    versionCode: Number(buildSettings.androidBuildNumber),
    allowBackup: false,
    // Libraries ask for these, but the app doesn't need them. Older phones need WRITE_EXTERNAL_STORAGE for the camera and to save photos.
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
    // From Firebase, for push notifications.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  web: { bundler: 'metro', output: 'single' },
  // The texts with which an iPhone asks for permissions.
  locales: { en: './src/i18n/phone/en.json', vi: './src/i18n/phone/vi.json' },
  plugins: [
    // Apps built with Xcode 27 end at their start without scenes.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './androidPlugin.js',
    // Otherwise Android closes all screens when the phone's language changes.
    'expo-localization',
    'expo-tracking-transparency',
    // Its rules keep the customer's data on this phone. Without them Android copies it to the next one in spite of `allowBackup`.
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: './src/assets/notification-icon.png', color: '#3AC5C9' }],
    // The app needs the position only while it is open. It never reads how the phone moves, but this package could, so the App Store wants a text about that.
    ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    ['expo-splash-screen', { image: './src/assets/splash.png', imageWidth: 180, backgroundColor: '#3AC5C9' }],
  ],
  experiments: { reactCompiler: true },
  extra: buildSettings,
};
