import { buildWeb, install, readAddress, start } from './project.mjs';

const { port, isOnNetwork } = readAddress();
await install();
await buildWeb();
start(['--import', 'tsx', 'service/main.ts'], { env: { PORT: port, IS_ON_NETWORK: isOnNetwork } });
