import { buildWeb, install, start } from './project.mjs';

await install();
await buildWeb();
start(['--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)]);
