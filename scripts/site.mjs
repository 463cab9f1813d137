import { buildWeb, install } from './project.mjs';

await install();
await buildWeb();
