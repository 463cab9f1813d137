const { basename } = require('node:path');
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

/** What the app changes in the Android project that `npx expo prebuild` writes. */
module.exports = (config) => stayUpright(limitWaiting(receivePushes(openNewLinks(config))));

/**
 * Android ends apps in the background. Later it starts them with the link or push that had first started them, and hands over a new one afterwards.
 * React Native drops that while its program loads, and asks the activity later. So the activity forgets the old one, and keeps the new one.
 */
const openNewLinks = (config) =>
  withMainActivity(config, (file) => {
    addCode(file.modResults, 'forget-old-link', {
      before: 'super.onCreate(null)',
      code: `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()`,
    });
    addCode(file.modResults, 'keep-new-link', {
      after: 'class MainActivity : ReactActivity() {',
      code: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    });
    return file;
  });

/** Otherwise Expo looks for updates before it loads the program, and ignores a press on a push meanwhile. */
const receivePushes = (config) =>
  withGradleProperties(config, (file) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(file.modResults, 'EX_UPDATES_ANDROID_DELAY_LOAD_APP', 'false');
    return file;
  });

/**
 * React Native's HTTP client waits for ever, and goes on using a connection that has died unnoticed. After a time-out it opens a new one.
 * The limits are seconds without a piece of the answer. An order can take 70.
 */
const limitWaiting = (config) =>
  withMainApplication(config, (file) => {
    addCode(file.modResults, 'limit-waiting', {
      after: 'loadReactNative(this)',
      code: `    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val longestSilence = if (chain.request().method == "GET") 30 else 75
        chain.withReadTimeout(longestSilence, java.util.concurrent.TimeUnit.SECONDS).proceed(chain.request())
      }
    }`,
    });
    return file;
  });

/** Otherwise Android 16 turns the app on its side on tablets and unfolded phones. Apps that target Android 17 can't refuse that. */
const stayUpright = (config) =>
  withAndroidManifest(config, (file) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults).property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return file;
  });

/** Adds code beside a line of Expo's template. What an earlier run has added under the same tag is replaced. */
function addCode(file, tag, { before, after, code }) {
  const line = before ?? after;
  if (!file.contents.includes(line)) {
    throw new Error(`androidPlugin.js has to be adapted: in Expo's template ${basename(file.path)} no longer has the line "${line}".`);
  }
  const anchor = new RegExp(line.replace(/\W/g, '\\$&'));
  file.contents = CodeGenerator.mergeContents({ src: file.contents, tag, newSrc: code, anchor, offset: after ? 1 : 0, comment: '//' }).contents;
}
