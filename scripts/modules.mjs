const fail = (what) => {
  throw new Error(`${what} isn't written as expected`);
};

/** The bundler writes one statement in each line: most define a module, the last ones run modules, and the code before them is the module system. */
export function readModules(code) {
  const statements = code.split(/\n(?=__[dr]\()/);
  const modules = statements.filter((one) => one.startsWith('__d(')).map(readModule);
  return {
    basis: statements.filter((one) => !/^__[dr]\(/.test(one)),
    modules: new Map(modules.map((module) => [module.id, module])),
    runs: statements.filter((one) => one.startsWith('__r(')).map((one) => Number(one.match(/\d+/) ?? fail('What runs'))),
  };
}

/** A module's statement ends with its id and those of other modules: `needs` must be loaded before it runs, `imports` load on demand. */
function readModule(written) {
  // The bundler's own file for each import is no longer needed.
  const code = written.replace(/\{([^{}]*),"paths":\{[^}]*\}\}\);/g, (_, needs) => `[${needs.replace(/"\d+":/g, '')}]);`);
  const [, id, list] = code.match(/,(\d+),(\[[\d,]*\])\);\s*$/) ?? fail('A module');
  const named = JSON.parse(list);
  const places = new Set([...code.matchAll(/\(d\[(\d+)\],d\.paths/g)].map(([, place]) => Number(place)));
  return {
    id: Number(id),
    code,
    needs: named.filter((_, place) => !places.has(place)),
    imports: named.filter((_, place) => places.has(place)),
  };
}

/** The modules with these ids, and all that they need. */
export function findNeeded(modules, ids) {
  const found = new Set();
  const add = (id) => {
    const module = modules.get(id);
    if (!module || found.has(module)) return;
    found.add(module);
    module.needs.forEach(add);
  };
  ids.forEach(add);
  return found;
}
