// Hot reload: the development server passes what the backends answer on to them.
import { spawn } from 'node:child_process';
import { bin, install } from './lib/prepare.mjs';

install();
const processes = [
  spawn(process.execPath, ['--import', 'tsx', '--watch', 'standin/main.ts'], { stdio: 'inherit' }),
  spawn(bin('vite'), ['--host'], { stdio: 'inherit' }),
];
const end = () => {
  for (const child of processes) child.kill();
};
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, end);
for (const child of processes) child.on('exit', end);
