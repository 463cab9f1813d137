import { at, install, run, tool } from './project.mjs';

await install();

/** `npm run day -- 7` repeats the day with this seed. */
const [seed = String(Date.now() % 1_000_000)] = process.argv.slice(2);
run([tool('vitest'), 'run', '--config', at('bench', 'vitest.config.mts')], { env: { ...process.env, SEED: seed } });
