import './timeZone';

import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { fileURLToPath } from 'node:url';
import { keepSessions } from './account/keptSessions';
import { createServer } from './server';

const port = Number(process.env.PORT ?? 8080);
const isOpen = process.argv.includes('--lan');

const server = await createServer({
  appFolder: fileURLToPath(new URL('../dist/web', import.meta.url)),
  devServerPort: Number(process.env.DEV_SERVER_PORT) || undefined,
});
try {
  await server.listen({ port, host: isOpen ? '0.0.0.0' : '127.0.0.1' });
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`);
  process.exit(1);
}
// Tests use any free port, and must start without sessions.
if (port !== 0) keepSessions(fileURLToPath(new URL(`../dist/sessions.${port}`, import.meta.url)));
const { port: openPort } = server.server.address() as AddressInfo;
console.log(`\n  ZORBIN is at  http://localhost:${openPort}\n`);
if (isOpen) {
  const addresses = Object.values(networkInterfaces()).flatMap((all = []) => all.filter(({ family, internal }) => family === 'IPv4' && !internal));
  for (const { address } of addresses) console.log(`  on this network  http://${address}:${openPort}\n`);
}
