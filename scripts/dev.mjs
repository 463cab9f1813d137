import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { install, start, stop, tool } from './project.mjs';

await install();
const isOpen = process.argv.includes('--lan');

/** Resolves with the port if it is free; 0 finds a free one. */
const findPort = (wanted) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => stop(`Port ${wanted} is in use. Choose another one: PORT=${wanted + 1} npm run dev`));
    server.listen(wanted, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
const port = await findPort(Number(process.env.PORT ?? 8080));
const bundlerPort = await findPort(0);

const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
const url = `http://${(isOpen && ownAddress()) || 'localhost'}:${port}`;

// Browsers and phones reach the bundler through the local service.
start(tool('expo'), ['start', '--port', String(bundlerPort), '--localhost'], {
  env: { API_URL: url, EXPO_PACKAGER_PROXY_URL: url, EXPO_NO_QR_CODE: isOpen ? '0' : '1' },
  settings: ['app.config.ts', 'metro.config.js'],
});
start(process.execPath, ['--watch-path=service', '--watch-preserve-output', '--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)], {
  env: { PORT: String(port), DEV_SERVER_PORT: String(bundlerPort) },
});
