import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { compileModsAsync } from 'expo/config-plugins';
import { afterEach, beforeEach, expect, test } from 'vitest';

const load = createRequire(import.meta.url);
const changeAndroid = load('./androidPlugin');

const code = 'android/app/src/main/java/com/helloworld';
let project = '';
const read = (path: string) => readFileSync(join(project, path), 'utf8');

/** Changes the project like `npx expo prebuild --no-clean`. */
const prebuild = () => compileModsAsync(changeAndroid({ name: 'App', slug: 'app' }), { projectRoot: project, platforms: ['android'] });

beforeEach(() => {
  project = mkdtempSync(join(tmpdir(), 'project-'));
  execFileSync('tar', ['-xzf', load.resolve('expo/template.tgz'), '--strip-components=1'], { cwd: project });
});
afterEach(() => rmSync(project, { recursive: true }));

test("the app's code gets into the Android project of Expo's template, once", async () => {
  await prebuild();
  const files = [`${code}/MainActivity.kt`, `${code}/MainApplication.kt`, 'android/gradle.properties', 'android/app/src/main/AndroidManifest.xml'];
  const written = files.map(read);
  expect(written[0]).toMatch(/savedInstanceState != null .* intent = .*\n.*\n {4}super\.onCreate\(null\)/);
  expect(written[0]).toMatch(/ReactActivity\(\) \{\n.*\n {2}override fun onNewIntent/);
  expect(written[1]).toMatch(/\n {4}loadReactNative\(this\)\n.*\n.*setCustomClientBuilder/);
  expect(written[2]).toMatch(/^EX_UPDATES_ANDROID_DELAY_LOAD_APP=false$/m);
  expect(written[3]).toMatch(/<property .*ALLOW_RESTRICTED_RESIZABILITY" android:value="true"\/>\n.*<\/application>/s);
  await prebuild();
  expect(files.map(read)).toEqual(written);
});

test('a template without one of the lines is refused', async () => {
  const path = join(project, code, 'MainActivity.kt');
  writeFileSync(path, read(`${code}/MainActivity.kt`).replace('onCreate(null)', 'onCreate(savedInstanceState)'));
  await expect(prebuild()).rejects.toThrow('MainActivity.kt no longer has the line "super.onCreate(null)"');
});
