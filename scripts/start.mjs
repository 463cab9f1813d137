import { buildWeb, install, start } from './project.mjs';

await install();
await buildWeb();
start(process.execPath, ['--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)]);
