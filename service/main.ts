import './timeZone';

import { once } from 'node:events';
import { type AddressInfo, createServer as createSocketServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { fileURLToPath } from 'node:url';
import { keepSessions } from './account/keptSessions';
import { createServer } from './server';

const { PORT = 8080, IS_ON_NETWORK } = process.env;
const port = Number(PORT);

const server = await createServer({
  appFolder: fileURLToPath(new URL('../dist/web', import.meta.url)),
  devServerPort: Number(process.env.DEV_SERVER_PORT) || undefined,
});

const getOpenPort = () => (server.server.address() as AddressInfo).port;

/** Browsers try [::1] first, where another program would answer in place of the app. */
async function listenOnIPv6() {
  const second = createSocketServer((socket) => server.server.emit('connection', socket)).listen(getOpenPort(), '::1');
  server.server.once('close', () => second.close());
  await once(second, 'listening').catch((error) => {
    // Machines without IPv6 have no such address. Tests take a random port, where no other program answers.
    if (error.code === 'EADDRINUSE' && port !== 0) throw error;
  });
}

try {
  await server.listen({ port, host: IS_ON_NETWORK ? '0.0.0.0' : '127.0.0.1' });
  await listenOnIPv6();
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use. Choose another one: npm start -- --port ${port + 1}`);
  process.exit(1);
}
// Tests use any free port, and must start without sessions.
if (port !== 0) keepSessions(fileURLToPath(new URL(`../dist/sessions.${port}`, import.meta.url)));
const openPort = getOpenPort();
console.log(`\n  ZORBIN is at  http://localhost:${openPort}\n`);
if (IS_ON_NETWORK) {
  const addresses = Object.values(networkInterfaces()).flatMap((all = []) => all.filter(({ family, internal }) => family === 'IPv4' && !internal));
  for (const { address } of addresses) console.log(`  on this network  http://${address}:${openPort}\n`);
}
