import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';

const SCRIPTS = '_expo/static/js/web';
const LANGUAGES = ['en', 'vi'];

/** Makes what the bundler wrote ready for its way to the browser. */
export async function pack(folder) {
  joinLaterFiles(folder);
  nameByContent(folder);
  preloadTexts(folder);
  await compress(folder);
}

/**
 * The bundler makes a file of each screen, and has the page load at once whatever two of them share.
 * Here they become one file, which comes after the first screen. Texts and the map stay alone: they import nothing.
 */
function joinLaterFiles(folder) {
  const scripts = join(folder, SCRIPTS);
  const later = readdirSync(scripts).filter((file) => !/^(index|__expo-metro-runtime|en|vi|leaflet-src)-/.test(file));
  if (later.length === 0) return;
  const code = later.map((file) => readFileSync(join(scripts, file), 'utf8')).join('\n');
  const joined = `later-${hash(code)}.js`;
  writeFileSync(join(scripts, joined), code);
  for (const file of later) rmSync(join(scripts, file));

  const named = new RegExp(later.join('|'), 'g');
  for (const file of readdirSync(scripts)) edit(join(scripts, file), (text) => text.replace(named, joined));
  edit(join(folder, 'index.html'), (page) => page.replace(/<script src="[^"]*__common-[^>]*><\/script>/, ''));
}

/** Browsers keep files by their names, so the first file gets one that tells of the changes made here too. */
function nameByContent(folder) {
  const scripts = join(folder, SCRIPTS);
  const first = readdirSync(scripts).find((file) => file.startsWith('index-'));
  const named = `index-${hash(readFileSync(join(scripts, first)))}.js`;
  renameSync(join(scripts, first), join(scripts, named));
  edit(join(folder, 'index.html'), (page) => page.replace(first, named));
}

/** The texts in the customer's language come beside the program, not after it. */
function preloadTexts(folder) {
  const files = readdirSync(join(folder, SCRIPTS));
  const texts = LANGUAGES.flatMap((language) =>
    files.filter((file) => file.startsWith(`${language}-`)).map((file) => [language, `/${SCRIPTS}/${file}`]),
  );
  if (texts.length === 0) return;
  const script = `<script>
      const texts = ${JSON.stringify(Object.fromEntries(texts))};
      const language = navigator.languages.map((tag) => tag.split('-')[0]).find((tag) => tag in texts) ?? 'en';
      document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: texts[language] }));
    </script>`;
  edit(join(folder, 'index.html'), (page) => page.replace('</head>', `${script}\n  </head>`));
}

const hash = (content) => createHash('md5').update(content).digest('hex');
const edit = (file, change) => writeFileSync(file, change(readFileSync(file, 'utf8')));

/** Puts a compressed copy beside each text file. */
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
