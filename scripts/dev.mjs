import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { install, readAddress, start, stop, tool } from './project.mjs';

const { port: wantedPort, isOnNetwork } = readAddress();
await install();

/** Resolves with the port if it is free; 0 finds a free one. */
const findPort = (wanted, host = '127.0.0.1') =>
  new Promise((resolve) => {
    const server = createServer().once('error', ({ code }) => {
      if (code === 'EADDRINUSE') stop(`Port ${wanted} is in use. Choose another one: npm run dev -- --port ${wanted + 1}`);
      resolve(wanted);
    });
    server.listen(wanted, host, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
const port = await findPort(wantedPort);
await findPort(port, '::1');
const bundlerPort = await findPort(0);

const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
const url = `http://${(isOnNetwork && ownAddress()) || 'localhost'}:${port}`;

// Browsers and phones reach the bundler through the local service.
start([tool('expo'), 'start', '--port', String(bundlerPort), '--localhost'], {
  env: { API_URL: url, EXPO_PACKAGER_PROXY_URL: url, EXPO_NO_QR_CODE: isOnNetwork ? '0' : '1' },
  settings: ['app.config.ts', 'metro.config.js'],
});
start(['--watch-path=service', '--watch-preserve-output', '--import', 'tsx', 'service/main.ts'], {
  env: { PORT: port, IS_ON_NETWORK: isOnNetwork, DEV_SERVER_PORT: bundlerPort },
});
