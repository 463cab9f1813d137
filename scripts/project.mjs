import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, watchFile, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { pack } from './pack.mjs';

export const root = fileURLToPath(new URL('..', import.meta.url));
export const at = (...parts) => join(root, ...parts);
const environment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  // Exports are plain values instead of getters, which makes the code smaller and the start faster.
  EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
};

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) stop(`This needs Node.js 20.19 or later; here is ${process.versions.node}.`);

export function stop(message) {
  console.error(message);
  process.exit(1);
}

/** Runs a tool of the project and waits for it. If it fails, this process ends too. */
export function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit', env: environment, ...options });
  if (status !== 0) process.exit(status ?? 1);
}

/** Starts a tool that keeps running, and restarts it when one of its `settings` changes. Both processes end together. */
export function start(command, args, { env = {}, settings = [] } = {}) {
  let child;
  const launch = () => {
    child = spawn(command, args, { cwd: root, stdio: 'inherit', env: { ...environment, ...env } });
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
}

/** The path of an installed tool. */
export const tool = (name) => at('node_modules', '.bin', name);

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
  const npm = spawn('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { cwd: root, stdio: 'inherit' });
  // An interrupted npm would otherwise go on for half a minute.
  const end = () => npm.kill('SIGKILL');
  process.once('SIGINT', end);
  const [status] = await once(npm, 'exit');
  process.off('SIGINT', end);
  if (status !== 0) process.exit(status ?? 1);
  remember(stamp, wanted);
}

function listFiles(folder) {
  return readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

/** Runs the bundler, and shows its output only if it fails. */
export async function bundle(what, args, folder = root, env = {}) {
  console.log(`Building ${what} …`);
  const child = spawn(tool('expo'), ['export', ...args], { cwd: folder, env: { ...environment, ...env } });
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
  const list = at('dist', `${name}.modules.json`);
  await bundle(what, ['--platform', 'web', '--output-dir', at('dist', name)], folder, { MODULE_LIST: list });
  await pack(at('dist', name), { ...form, sources: JSON.parse(read(list)) });
  remember(stamp, wanted);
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

/** The browser for the journeys: the one in CHROMIUM, one on PATH, or Debian's. */
export function findBrowser() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const find = () =>
    process.env.CHROMIUM ||
    process.env.PATH.split(':')
      .flatMap((folder) => names.map((name) => join(folder, name)))
      .find(existsSync);
  if (!find() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }, stdio: ['ignore', 'ignore', 'inherit'] };
    run('apt-get', ['update', '-qq'], quiet);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], quiet);
  }
  return find() ?? stop('The journeys need Chromium: install it, or name its path in CHROMIUM.');
}
