import { parse } from 'node:path';
import { findNeeded } from './modules.mjs';

/** What every view needs that comes after the first screen. */
const EVERYWHERE = 'lazy';
/** Where a known customer begins. It has all that it needs in a file of its own. */
const HOME = { name: 'home', source: 'src/ui/Home/HomeScreen.tsx' };
/** What only some areas share is worth a file of its own from this size on, in characters. */
const WORTH_A_FILE = 10_000;

/**
 * The bundler makes a file of each screen, and has the page load at once whatever two of them share: some 300 files.
 * Here all that comes after the first screen stands in one file an area, and in a few that several areas share.
 * `needed` lists the files that each `import()` brings (src/platform/bringModule.ts), by their places.
 */
export function divideByArea(program, later, sources) {
  const imports = [...program.values(), ...later.values()].flatMap((module) => module.imports).filter((id) => later.has(id));
  const needed = new Map(imports.map((id) => [id, findNeeded(later, [id])]));
  const files = [...sortIntoFiles(needed, sources)].map(([areas, modules]) => ({ name: areas.includes(' ') ? 'shared' : areas, modules }));
  const findFiles = (all) => files.flatMap(({ modules }, place) => (modules.some((module) => all.has(module)) ? [place] : []));
  return {
    files: files.map(({ name, modules }) => ({ name, codes: modules.map(({ code }) => code) })),
    needed: Object.fromEntries([...needed].map(([id, all]) => [id, findFiles(all)])),
  };
}

/** The modules of each file, under the names of the areas that need it. */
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

/** An area is a folder of src/ui. What is called "lazy" comes with every view; all else, as texts, slices and the map, stands alone. */
function findArea(source) {
  if (source === HOME.source) return HOME.name;
  const { name } = parse(source);
  return name.startsWith(EVERYWHERE) ? EVERYWHERE : (source.match(/^src\/ui\/(\w+)\//)?.[1] ?? name);
}
