// The browser app and the stand-in backends on one port.
import { spawn } from 'node:child_process';
import { buildBrowserApp, install } from './lib/prepare.mjs';

install();
buildBrowserApp();

const server = spawn(process.execPath, ['--import', 'tsx', 'standin/main.ts'], { stdio: 'inherit' });
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', code => process.exit(code ?? 0));
