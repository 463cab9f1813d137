const fail = (what) => {
  throw new Error(`${what} isn't written as expected`);
};

/** The bundler writes one statement a line: some define a module, the last ones run one, and what stands before them is the basis of all. */
export function readModules(code) {
  const statements = code.split(/\n(?=__[dr]\()/);
  const modules = statements.filter((one) => one.startsWith('__d(')).map(readModule);
  return {
    basis: statements.filter((one) => !/^__[dr]\(/.test(one)),
    modules: new Map(modules.map((module) => [module.id, module])),
    runs: statements.filter((one) => one.startsWith('__r(')).map((one) => Number(one.match(/\d+/) ?? fail('What runs'))),
  };
}

/** A module ends with its number and those of the modules that it names: `needs` must be there when it runs, `imports` come when it asks for them. */
function readModule(written) {
  // In which of its own files the bundler has put what is imported matters no longer.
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

/** These modules, and all that they need in turn. */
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
