import { resolve } from 'node:path';
import { createServer } from './server';

/** With `npm run dev` the app has an address of its own, and that is the one to open. */
const { APP_ADDRESS } = process.env;
const { PORT = '8080', HOST = '127.0.0.1', WEB_DIR = 'dist/web' } = process.env;

const start = async () => {
  const server = await createServer({ webDir: resolve(WEB_DIR) });
  const address = await server.listen({ port: Number(PORT), host: HOST });
  console.log(APP_ADDRESS ?? address.replace('0.0.0.0', 'localhost'));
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
