import { parse } from 'node:path';
import { findNeeded } from './modules.mjs';

/** The file with what all views after the first screen need. */
const EVERYWHERE = 'lazy';
/** The first screen of returning customers, whose code gets a file of its own. */
const HOME = { name: 'home', source: 'src/ui/Home/HomeScreen.tsx' };
/** Code that only some areas share gets a file of its own from this size on, in characters. */
const WORTH_A_FILE = 10_000;

/**
 * The bundler makes a file for each screen, and further ones for all code that two screens share: some 300 files.
 * This puts the code after the first screen into one file for each area, and a few that several areas share.
 * `needed` lists the files for each `import()` (src/platform/bringModule.ts), by their index.
 */
export function divideByArea(program, later, sources) {
  const imports = [...program.values(), ...later.values()].flatMap((module) => module.imports).filter((id) => later.has(id));
  if (later.size > 0 && imports.length === 0) throw new Error('no import() was found');
  const needed = new Map(imports.map((id) => [id, findNeeded(later, [id])]));
  const files = [...sortIntoFiles(needed, sources)].map(([areas, modules]) => ({ name: areas.includes(' ') ? 'shared' : areas, modules }));
  const findFiles = (all) => files.flatMap(({ modules }, place) => (modules.some((module) => all.has(module)) ? [place] : []));
  return {
    files: files.map(({ name, modules }) => ({ name, codes: modules.map(({ code }) => code) })),
    needed: Object.fromEntries([...needed].map(([id, all]) => [id, findFiles(all)])),
  };
}

/** The modules of each file, by the names of the areas that need it. */
function sortIntoFiles(needed, sources) {
  const users = new Map();
  for (const [id, all] of needed) {
    for (const module of all) users.set(module, (users.get(module) ?? new Set()).add(findArea(sources[id])));
  }
  const files = new Map([[EVERYWHERE, []]]);
  for (const [module, areas] of users) {
    const name = [HOME.name, EVERYWHERE].find((one) => areas.has(one)) ?? [...areas].sort().join(' ');
    files.set(name, [...(files.get(name) ?? []), module]);
  }
  for (const [name, modules] of files) {
    if (!name.includes(' ') || modules.reduce((size, { code }) => size + code.length, 0) >= WORTH_A_FILE) continue;
    files.get(EVERYWHERE).push(...modules);
    files.delete(name);
  }
  return files;
}

/** An area is a folder of src/ui. "lazy" loads with every view; other code, such as texts, slices and the map, gets files of its own. */
function findArea(source) {
  if (source === HOME.source) return HOME.name;
  const { name } = parse(source);
  return name.startsWith(EVERYWHERE) ? EVERYWHERE : (source.match(/^src\/ui\/(\w+)\//)?.[1] ?? name);
}
