import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { edit, findNeeded, hash, readModule, SCRIPTS, splitStatements } from './modules.mjs';

/** What every view needs that comes after the first screen. */
const EVERYWHERE = 'later';
/** Where a customer begins who is known. It has all that it needs in a file of its own. */
const HOME = { name: 'home', source: 'src/ui/Home/HomeScreen.tsx' };
/** What only some areas share is worth a file of its own from this size on, in characters. */
const WORTH_A_FILE = 10_000;

/**
 * The bundler makes a file of each screen, and has the page load at once whatever two of them share.
 * Here all that comes after the first screen stands in one file an area, and in a few that several areas share.
 * The program begins with the list of the files that each `import()` brings (src/platform/bringModule.ts).
 */
export function divideByArea(folder, sources) {
  const scripts = join(folder, SCRIPTS);
  const read = (name) => splitStatements(dropPaths(readFileSync(join(scripts, name), 'utf8')));
  const names = readdirSync(scripts);
  const program = names.find((name) => name.startsWith('index-'));
  const pieces = names.filter((name) => !/^(index|__expo-metro-runtime)-/.test(name));

  const first = read(program);
  const modules = new Map(pieces.flatMap(read).map((code) => [readModule(code).id, code]));
  const imports = [...first.filter((one) => one.startsWith('__d(')), ...modules.values()].flatMap((code) => readModule(code).imports);
  const needed = new Map(imports.filter((id) => modules.has(id)).map((id) => [id, findNeeded(modules, id)]));
  const files = [...sortIntoFiles(needed, sources)].map(([areas, codes], place) => {
    // What has come isn't asked for again.
    const content = [...codes, `delete laterFiles.files[${place}];`].join('\n');
    return { name: `${areas.includes(' ') ? 'shared' : areas}-${hash(content)}.js`, content, codes };
  });

  for (const name of pieces) rmSync(join(scripts, name));
  for (const { name, content } of files) writeFileSync(join(scripts, name), content);
  const findFiles = (all) => files.flatMap(({ codes }, place) => (codes.some((code) => all.has(code)) ? [place] : []));
  const list = {
    files: files.map(({ name }) => `/${SCRIPTS}/${name}`),
    needed: Object.fromEntries([...needed].map(([id, all]) => [id, findFiles(all)])),
  };
  writeFileSync(join(scripts, program), [`laterFiles=${JSON.stringify(list)};`, ...first].join('\n'));
  edit(join(folder, 'index.html'), (page) => page.replace(/<script src="[^"]*__common-[^>]*><\/script>/, ''));
}

/** In which of its own files the bundler has put what a module imports. */
const dropPaths = (code) => code.replace(/\{([^{}]*),"paths":\{[^}]*\}\}\);/g, (_, needs) => `[${needs.replace(/"\d+":/g, '')}]);`);

/** The code of each file, under the names of the areas that need it. */
function sortIntoFiles(needed, sources) {
  const users = new Map();
  for (const [id, all] of needed) {
    for (const code of all) users.set(code, (users.get(code) ?? new Set()).add(findArea(sources[id])));
  }
  const files = new Map([[EVERYWHERE, []]]);
  for (const [code, areas] of users) {
    const name = [HOME.name, EVERYWHERE].find((one) => areas.has(one)) ?? [...areas].sort().join(' ');
    files.set(name, [...(files.get(name) ?? []), code]);
  }
  for (const [name, codes] of files) {
    if (!name.includes(' ') || codes.join('').length >= WORTH_A_FILE) continue;
    files.get(EVERYWHERE).push(...codes);
    files.delete(name);
  }
  return files;
}

/** An area is a folder of src/ui. What is called "later" comes with every view; all else, as texts and the map, stands alone. */
function findArea(source) {
  if (source === HOME.source) return HOME.name;
  const { name } = parse(source);
  return name.startsWith(EVERYWHERE) ? EVERYWHERE : (source.match(/^src\/ui\/(\w+)\//)?.[1] ?? name);
}
