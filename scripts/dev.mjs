// The browser app with hot reload. Vite serves it and passes backend requests on to the stand-in.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer as createTcpServer } from 'node:net';
import { install } from './lib/prepare.mjs';

install();
const { createServer } = await import('vite');
const { HOST, PORT = '5173' } = process.env;

// Restarts keep this port.
const probe = createTcpServer().listen(0, '127.0.0.1');
await once(probe, 'listening');
const standinPort = String(probe.address().port);
probe.close();

// Behind a proxy every machine looks like this one, which alone may use the control routes.
const proxied = HOST ? ['/_host', '/_page'] : ['/_host', '/_page', '/_control'];
const app = await createServer({
  server: {
    host: HOST,
    port: Number(PORT),
    strictPort: true,
    proxy: Object.fromEntries(proxied.map(path => [path, { target: `http://127.0.0.1:${standinPort}` }])),
  },
});
await app.listen().catch(error => {
  console.error(`${error.message}. Choose another: PORT=${Number(PORT) + 1} npm run dev`);
  process.exit(1);
});

// It prints the address once it is ready, also after a restart.
const standin = spawn(process.execPath, ['--import', 'tsx', '--watch', 'standin/main.ts'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    HOST: '127.0.0.1',
    PORT: standinPort,
    APP_ADDRESS: [...app.resolvedUrls.local, ...app.resolvedUrls.network].join('\n'),
  },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => standin.kill());
standin.on('exit', code => process.exit(code ?? 0));
