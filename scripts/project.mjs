import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, statSync, watchFile, writeFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { pack } from './pack.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const at = (...parts) => join(root, ...parts);
const environment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  // The settings in .env.local are those of the phone apps for customers.
  EXPO_NO_DOTENV: '1',
  // Exports are plain values instead of getters, which makes the code smaller and the start faster.
  EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
};

if (!process.features.require_module) stop(`This needs Node.js 20.19, 22.12 or later; here is ${process.versions.node}.`);

export function stop(message) {
  console.error(message);
  process.exit(1);
}

/** The JavaScript file of an installed tool. The files in node_modules/.bin can't be started on Windows. */
export function tool(name, packageName = name) {
  const { bin } = JSON.parse(readFileSync(at('node_modules', packageName, 'package.json'), 'utf8'));
  return at('node_modules', packageName, bin[name]);
}

/** Runs a Node.js program and waits for it. If it fails, this process ends too. */
export function run(args, options = {}) {
  const { status, error } = spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: environment, ...options });
  if (error) stop(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

/** Where the local service can be reached, from the command line. */
export function readAddress() {
  const { PORT, npm_lifecycle_event: command, npm_config_port: kept } = process.env;
  try {
    const { values } = parseArgs({ options: { port: { type: 'string' }, lan: { type: 'boolean' } } });
    const port = Number(values.port ?? PORT ?? 8080);
    // npm keeps what stands before the two dashes for itself.
    if (Number.isInteger(port) && port >= 0 && port < 65_536 && !kept) return { port, isOnNetwork: values.lan };
  } catch {
    // An unknown word gets the same answer as an odd port.
  }
  stop(`To choose a port, type: npm ${command === 'dev' ? 'run dev' : 'start'} -- --port 8081`);
}

const parent = process.ppid;

/** Starts a Node.js program that keeps running, and restarts it when one of its `settings` changes. Both processes end together. */
export function start(args, { env = {}, settings = [] } = {}) {
  let child;
  const launch = () => {
    child = spawn(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...environment, ...env } });
    child.on('exit', (code) => process.exit(code ?? 0));
  };
  launch();
  for (const file of settings) {
    watchFile(at(file), { interval: 500 }, () => {
      child.removeAllListeners('exit').on('exit', launch);
      child.kill();
    });
  }
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  process.on('exit', () => child.kill());
  // When npm is ended by its process id, it doesn't tell its programs. Without npm, a program may outlive its terminal.
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && process.exit(), 500).unref();
}

const hash = (texts) => createHash('sha256').update(texts.join('\n')).digest('hex');
const read = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

function remember(path, text) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, text);
}

/** Installs the packages if they are missing or the lock file has changed. */
export async function install() {
  const stamp = at('node_modules', '.installed');
  const wanted = hash([read(at('package-lock.json'))]);
  if (read(stamp) === wanted) return;
  console.log('Installing packages …');
  const { npm_execpath: program } = process.env;
  const [command, ...first] = program?.endsWith('npm-cli.js') ? [process.execPath, program] : ['npm'];
  const npm = spawn(command, [...first, 'ci', '--no-audit', '--no-fund', '--loglevel=error'], { cwd: root, stdio: 'inherit' });
  // An interrupted npm would otherwise go on for half a minute.
  const end = () => npm.kill('SIGKILL');
  process.once('SIGINT', end);
  const [status] = await once(npm, 'exit').catch((error) => stop(error.message));
  process.off('SIGINT', end);
  if (status !== 0) process.exit(status ?? 1);
  remember(stamp, wanted);
}

function listFiles(folder) {
  return readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && entry.name !== '.DS_Store')
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

/** Runs the bundler, and shows its output only if it fails. */
export async function bundle(what, args, folder = root, env = {}) {
  console.log(`Building ${what} …`);
  const child = spawn(process.execPath, [tool('expo'), 'export', ...args], { cwd: folder, env: { ...environment, ...env } });
  const end = () => child.kill();
  process.once('exit', end);
  const { isPassed, output } = await finish(child);
  process.off('exit', end);
  if (!isPassed) stop(output);
}

/** Waits for the end of a process, and collects its output. */
export async function finish(child) {
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
  const [status] = await once(child, 'close');
  return { isPassed: status === 0, output };
}

/** Builds into dist/NAME if the sources or the settings in the environment have changed. */
async function build(name, what, folder, sources, form) {
  const stamp = at('dist', `${name}.built`);
  const settings = [...read(at('app.config.ts')).matchAll(/process\.env\.(\w+)/g)].map(([, key]) => `${key} ${process.env[key]}`);
  const files = [...sources, at('package-lock.json'), ...listFiles(at('scripts'))].map(
    (file) => `${file} ${statSync(file).size} ${statSync(file).mtimeMs}`,
  );
  const wanted = hash([...settings, ...files]);
  if (read(stamp) === wanted) return;
  // Another start may be building at the same time.
  const building = createBuildFolder();
  const [built, list] = [join(building, name), join(building, 'modules.json')];
  await bundle(what, ['--platform', 'web', '--output-dir', built], folder, { MODULE_LIST: list });
  await pack(built, { ...form, sources: JSON.parse(read(list)) });
  rmSync(at('dist', name), { recursive: true, force: true, maxRetries: 5 });
  renameSync(built, at('dist', name));
  rmSync(building, { recursive: true });
  remember(stamp, wanted);
}

/** Creates a folder in dist/building, and removes those that interrupted builds have left. */
function createBuildFolder() {
  const all = at('dist', 'building');
  mkdirSync(all, { recursive: true });
  const hourAgo = Date.now() - 3_600_000;
  for (const folder of readdirSync(all).map((name) => join(all, name))) {
    if (statSync(folder, { throwIfNoEntry: false })?.mtimeMs < hourAgo) rmSync(folder, { recursive: true, force: true });
  }
  return mkdtempSync(join(all, 'build-'));
}

export function buildWeb() {
  const sources = ['src', 'public'].flatMap((folder) => listFiles(at(folder))).filter((file) => !/\.(test|node)\.ts$/.test(file));
  const settings = ['index.ts', 'app.config.ts', 'metro.config.js', 'svgTransformer.js'].map((file) => at(file));
  return build('web', 'the app', root, [...sources, ...settings], { startsEarly: true });
}

/** The page that the app's first screen is compared with. */
export const buildBare = () =>
  build('bare', 'the bare page', at('bench', 'bare'), [...listFiles(at('bench', 'bare')), ...listFiles(at('src', 'ui', 'commons'))], {
    startsEarly: false,
  });

/** The program of Chrome or Chromium: the one in CHROMIUM, one on PATH or where Playwright looks for it, or else Debian's. */
export async function findBrowser() {
  const found = process.env.CHROMIUM || findOnPath() || (await findByPlaywright()) || installChromium();
  return found || stop('The journeys need Chrome or Chromium: install it, or name its program in CHROMIUM.');
}

const findOnPath = () =>
  process.env.PATH.split(delimiter)
    .flatMap((folder) => ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map((name) => join(folder, name)))
    .find(existsSync);

/** Playwright knows where Chrome is installed on each system, and may have a browser of its own. */
async function findByPlaywright() {
  const { chromium } = await import('@playwright/test');
  for (const options of [{ channel: 'chrome' }, {}]) {
    const browser = await chromium.launchServer(options).catch(() => null);
    if (!browser) continue;
    await browser.close();
    return browser.process().spawnfile;
  }
}

function installChromium() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log('Installing Chromium …');
  const options = { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }, stdio: ['ignore', 'ignore', 'inherit'] };
  spawnSync('apt-get', ['update', '-qq'], options);
  spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], options);
  return findOnPath();
}
