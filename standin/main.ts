import { networkInterfaces } from 'node:os';
import { resolve } from 'node:path';
import { createServer } from './server';

/** With `npm run dev` the app has an address of its own, and that is the one to open. */
const { APP_ADDRESS } = process.env;
const { PORT = '8080', HOST = '127.0.0.1', WEB_DIR = 'dist/web' } = process.env;

/** Where a server that listens on every address is found: on this computer first, then by phones in its network. */
const allHosts = () => [
  '127.0.0.1',
  ...Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address),
];

const start = async () => {
  const server = await createServer({ webDir: resolve(WEB_DIR) });
  const address = await server.listen({ port: Number(PORT), host: HOST });
  const port = address.split(':').at(-1);
  const isOpen = HOST === '0.0.0.0' || HOST === '::';
  const addresses = isOpen ? allHosts().map(host => `http://${host}:${port}`) : [address];
  console.log(APP_ADDRESS ?? addresses.join('\n'));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit()));
  }
};

const problems: Record<string, string> = {
  EADDRINUSE: `Port ${PORT} is already in use. Choose another: PORT=${Number(PORT) + 1} npm start`,
  ERR_SOCKET_BAD_PORT: `PORT must be a number below 65536, not ${PORT}`,
};

start().catch(error => {
  console.error(problems[error.code] ?? error);
  process.exit(1);
});
