import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

/** Where the bundler puts the program. */
export const SCRIPTS = '_expo/static/js/web';

/** It writes one statement a line: some define a module, the last ones run one. */
export const splitStatements = (code) => code.split(/\n(?=__[dr]\()/);

/** Each module ends with its number and those of the modules that it names: `needs` must be there when it runs, `imports` come when it asks for them. */
export function readModule(code) {
  const [, id, list] = code.match(/,(\d+),(\[[^\]]*\]|\{.*\})\);\s*$/);
  const named = Object.values(JSON.parse(list)).filter(Number.isInteger);
  const places = new Set([...code.matchAll(/\(d\[(\d+)\],d\.paths/g)].map(([, place]) => Number(place)));
  return {
    id: Number(id),
    needs: named.filter((_, place) => !places.has(place)),
    imports: named.filter((_, place) => places.has(place)),
  };
}

/** The code of these modules, and of all that they need in turn. */
export function findNeeded(modules, ...ids) {
  const found = new Set();
  const add = (id) => {
    const code = modules.get(id);
    if (!code || found.has(code)) return;
    found.add(code);
    readModule(code).needs.forEach(add);
  };
  ids.forEach(add);
  return found;
}

export const hash = (content) => createHash('md5').update(content).digest('hex');
export const edit = (file, change) => writeFileSync(file, change(readFileSync(file, 'utf8')));
