import { parseArgs } from 'node:util';
import { at, install, run, tool } from './project.mjs';

await install();

/** `npm run day -- 7 --customers minh,lan,thao --rounds 500`: all of these can be left out. The seed repeats a day. */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { customers: { type: 'string', default: 'minh,lan' }, rounds: { type: 'string', default: '150' } },
});
const [seed = String(Date.now() % 1_000_000)] = positionals;
run([tool('vitest'), 'run', '--config', at('bench', 'vitest.config.mts')], {
  env: { ...process.env, SEED: seed, CUSTOMERS: values.customers, ROUNDS: values.rounds },
});
