import { buildWeb, install, readAddress, start } from './project.mjs';

readAddress();
await install();
await buildWeb();
start(['--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)]);
