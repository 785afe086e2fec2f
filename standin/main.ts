import { resolve } from 'node:path';
import { createServer } from './server';

const { PORT = '8080', HOST = '127.0.0.1', WEB_DIR = 'dist/web' } = process.env;

const start = async () => {
  const server = await createServer({ webDir: resolve(WEB_DIR) });
  const address = await server.listen({ port: Number(PORT), host: HOST });
  console.log(address.replace('0.0.0.0', 'localhost'));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit()));
  }
};

start().catch(error => {
  console.error(error);
  process.exit(1);
});
