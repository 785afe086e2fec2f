// Hot reload: Vite serves the app and proxies backend requests to the stand-in.
import { spawn } from 'node:child_process';
import { bin, install } from './lib/prepare.mjs';

install();
const processes = [
  spawn(process.execPath, ['--import', 'tsx', '--watch', 'standin/main.ts'], { stdio: 'inherit' }),
  spawn(bin('vite'), process.env.HOST ? ['--host', process.env.HOST] : [], { stdio: 'inherit' }),
];
const end = () => {
  for (const child of processes) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
for (const child of processes) child.on('exit', end);
