import { yieldToUser } from './screen/yieldToUser';
import { captureException } from './vendors/crashReports';

type Files = Readonly<Record<number, string>>;

type Program = {
  /** The files that load later, and which of them each module needs. Set when the program is divided (scripts/areas.mjs). */
  readonly laterFiles?: { readonly files: Files; readonly needed: Readonly<Record<number, readonly number[]>> };
  readonly __loadBundleAsync?: (file: string) => Promise<void>;
};

/** Several modules may wait for the same file, so they run one after another, with a pause for the phone to respond. */
let turn: Promise<void> | undefined;

const broken = new Set<number>();

/** Replaces each `import()`: loads all files that the module needs at once, then runs it. */
async function bringModule(id: number, paths?: Files | null) {
  const { laterFiles, __loadBundleAsync: load } = globalThis as Program;
  const files = laterFiles ? laterFiles.needed[id]?.map((place) => laterFiles.files[place]) : [paths?.[id]];
  await Promise.all((files ?? []).map((file) => file && load?.(file)));
  while (turn) await turn;
  turn = yieldToUser().then(() => {
    turn = undefined;
  });
  try {
    return (require as unknown as { importAll: (id: number) => unknown }).importAll(id);
  } catch (error) {
    // Views take every failure for a lost connection, and try again.
    if (!broken.has(id)) captureException(error);
    broken.add(id);
    throw error;
  }
}

// The bundler calls the module itself, not an export of it.
module.exports = bringModule;
