import { spawn } from 'node:child_process';

/** Starts the stand-in on a free port. */
export const startStandin = () =>
  new Promise((resolve, reject) => {
    const server = spawn(process.execPath, ['--import', 'tsx', 'standin/main.ts'], {
      env: { ...process.env, PORT: '0', HOST: '127.0.0.1' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    server.stdout.on('data', text => {
      const origin = /http:\/\/[^\s/]+/.exec(String(text))?.[0];
      if (origin) resolve({ origin, stop: () => void server.kill() });
    });
    server.on('exit', code => reject(new Error(`The stand-in exited with ${code}`)));
  });
