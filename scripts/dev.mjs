import { networkInterfaces } from 'node:os';
import { install, start, tool } from './project.mjs';

install();
const isOpen = process.argv.includes('--lan');
const port = Number(process.env.PORT ?? 8080);
const devServerPort = port + 1;

const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
const host = (isOpen && ownAddress()) || 'localhost';

start(tool('expo'), ['start', '--port', String(devServerPort), isOpen ? '--lan' : '--localhost'], { API_URL: `http://${host}:${port}` });
start(process.execPath, ['--watch-path=service', '--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)], {
  PORT: String(port),
  DEV_SERVER_PORT: String(devServerPort),
});
