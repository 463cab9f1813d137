import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { divideByArea } from './areas.mjs';
import { findNeeded, readModules } from './modules.mjs';

/** The folder in which the bundler puts the program. */
const SCRIPTS = '_expo/static/js/web';
const LANGUAGES = ['en', 'vi'];
/** Makes the browser compile the whole file at once. Otherwise it would parse each function again when it is called. */
const AT_ONCE = '//# allFunctionsCalledOnLoad\n';

const hash = (content) => createHash('md5').update(content).digest('hex');
const toTag = (address) => `<script src="${address}" defer></script>`;

/** Prepares the bundler's files for the browser. */
export async function pack(folder, form) {
  const scripts = join(folder, SCRIPTS);
  const page = join(folder, 'index.html');
  const written = new Map(readdirSync(scripts).map((name) => [name, readFileSync(join(scripts, name), 'utf8')]));
  try {
    const arranged = arrange(written, readFileSync(page, 'utf8'), form);
    for (const name of written.keys()) rmSync(join(scripts, name));
    for (const { name, content } of arranged.files) writeFileSync(join(scripts, name), content);
    writeFileSync(page, arranged.page);
  } catch (error) {
    console.warn(`The app starts more slowly, as the bundler's files couldn't be arranged: ${error.message}`);
  }
  await compress(folder);
}

/** Without this a first start takes 1.19 times as long, and later ones 1.06 times. */
function arrange(written, page, { startsEarly, sources }) {
  const named = (start) => [...written.keys()].find((name) => name.startsWith(start));
  const { basis, modules, runs } = readModules(written.get(named('index-')));
  const later = [...written].filter(([name]) => !/^(index|__expo-metro-runtime)-/.test(name)).map(([, code]) => readModules(code).modules);
  const files = [];
  /** Browsers cache files by name, so each name contains a hash of the content. */
  const add = (name, content) => {
    const file = { name: `${name}-${hash(content)}.js`, content };
    files.push(file);
    return `/${SCRIPTS}/${file.name}`;
  };

  const areas = divideByArea(modules, new Map(later.flatMap((some) => [...some])), sources);
  const addresses = areas.files.map(({ name, codes }, place) => {
    const isForStart = name === 'home' || LANGUAGES.includes(name);
    // Removes the file from the list, so that it isn't loaded again.
    return add(name, `${isForStart ? AT_ONCE : ''}${codes.join('\n')}\ndelete laterFiles.files[${place}];`);
  });
  const addressOf = (name) => addresses[areas.files.findIndex((file) => file.name === name)];

  // The program is divided into parts, which the browser loads and compiles in parallel.
  // The first one is what the app imports first: it runs before the views, while the other parts are still loading.
  const entry = runs.pop();
  if (startsEarly) runs.push(modules.get(0).needs[1]);
  const early = findNeeded(modules, runs);
  const [firstHalf, secondHalf] = halve([...modules.values()].filter((module) => !early.has(module)).map(({ code }) => code));
  const list = `laterFiles=${JSON.stringify({ files: addresses, needed: areas.needed })};`;
  const parts = [
    [list, ...basis, ...[...early].map(({ code }) => code), ...runs.map((id) => `__r(${id});`)],
    firstHalf,
    [...secondHalf, `__r(${entry});`],
  ].map((part) => toTag(add('index', AT_ONCE + part.join('\n'))));

  const runtime = named('__expo-metro-runtime-');
  if (runtime) files.push({ name: runtime, content: written.get(runtime) });
  if (addressOf('home')) parts.splice(-1, 0, withHome(addressOf('home')));
  const withoutTags = page.replace(/<script src="[^"]*(__common|index)-[^>]*><\/script>/g, '');
  return { files, page: withoutTags.replace('</body>', `${parts.join('')}</body>`).replace('</head>', `${preloadTexts(addressOf)}</head>`) };
}

function halve(codes) {
  const half = codes.join('').length / 2;
  const first = [];
  for (let size = 0; size < half; size += codes[first.length - 1].length) first.push(codes[first.length]);
  return [first, codes.slice(first.length)];
}

/** Returning customers get the code of home together with the program. Files run in the order in which they are listed here. */
const withHome = (address) => `<script>
      if (localStorage.getItem('root')?.includes('"hiddenOnboarding":true')) document.write('${toTag(address).replace('</', '<\\/')}');
    </script>`;

/** Loads the texts in the customer's language in parallel with the program. */
function preloadTexts(addressOf) {
  const texts = Object.fromEntries(LANGUAGES.map((language) => [language, addressOf(language)]).filter(([, address]) => address));
  if (Object.keys(texts).length === 0) return '';
  return `<script>
      const texts = ${JSON.stringify(texts)};
      const language = navigator.languages.map((tag) => tag.split('-')[0]).find((tag) => tag in texts) ?? 'en';
      document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: texts[language] }));
    </script>
  `;
}

/** Writes a compressed copy of each text file. */
async function compress(folder) {
  const files = readdirSync(folder, { recursive: true }).filter((file) => /\.(js|css|html|json|svg|ttf)$/.test(file));
  await Promise.all(
    files.map(async (file) => {
      const content = await readFile(join(folder, file));
      const params = { [constants.BROTLI_PARAM_SIZE_HINT]: content.length };
      await writeFile(join(folder, `${file}.br`), await promisify(brotliCompress)(content, { params }));
    }),
  );
}
