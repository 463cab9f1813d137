import { yieldToUser } from './yieldToUser';

type Files = Readonly<Record<number, string>>;

type Program = {
  /** What comes later: its files, and by their places those that each module needs. Stands where the program is divided (scripts/areas.mjs). */
  readonly laterFiles?: { readonly files: Files; readonly needed: Readonly<Record<number, readonly number[]>> };
  readonly __loadBundleAsync?: (file: string) => Promise<void>;
};

/** Several modules may wait for one file. */
let turn: Promise<void> | undefined;

/** What each `import()` becomes: it asks for all files that the module needs at once, and runs it when they are there. */
async function bringModule(id: number, paths?: Files | null) {
  const { laterFiles, __loadBundleAsync: load } = globalThis as Program;
  const files = laterFiles ? laterFiles.needed[id]?.map((place) => laterFiles.files[place]) : [paths?.[id]];
  await Promise.all((files ?? []).map((file) => file && load?.(file)));
  while (turn) await turn;
  turn = yieldToUser().then(() => {
    turn = undefined;
  });
  return (require as unknown as { importAll: (id: number) => unknown }).importAll(id);
}

// The bundler calls what the module is, not what it exports.
module.exports = bringModule;
