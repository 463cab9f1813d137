import { at, buildBare, buildWeb, findBrowser, install, run, tool } from './project.mjs';

await install();
await buildWeb();
await buildBare();
run([tool('vitest'), 'run', '--config', at('bench', 'vitest.config.mts')], { env: { ...process.env, CHROMIUM: await findBrowser() } });
