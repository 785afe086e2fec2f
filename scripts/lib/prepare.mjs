// Setup shared by all commands. It runs before anything is installed, so it imports Node's own modules only.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { gzipSync } from 'node:zlib';

export const root = fileURLToPath(new URL('../..', import.meta.url));
process.chdir(root);

// On another Node npm leaves out Vite's native part, and a right one would then miss it.
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || major === 21 || minor < { 20: 19, 22: 12 }[major]) {
  console.error(`Node 20.19, 22.12 or newer is needed, and this is ${process.version}.`);
  process.exit(1);
}

/** Ends the process with the command's own exit code when it fails. */
export const run = (command, args) => {
  // Ctrl+C ends the command, too. Wait for it: an interrupted npm goes on deleting packages for half a minute.
  const wait = () => {};
  process.on('SIGINT', wait);
  const { status, error } = spawnSync(command, args, { stdio: 'inherit' });
  process.off('SIGINT', wait);
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
};

/** Reads the options by name, and ends the process with one line when one is wrong. */
export const readOptions = options => {
  try {
    const { values, positionals } = parseArgs({ allowPositionals: true, options });
    // Without "--" npm takes the options for its own and passes them on in the environment.
    for (const name of Object.keys(options)) values[name] ??= process.env[`npm_config_${name}`];
    if (values.os && !/^(android|ios)$/.test(values.os))
      throw new Error(`--os is android or ios, not ${values.os}`);
    return { values, positionals };
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
};

export const bin = name => join('node_modules/.bin', name);

const filesIn = path =>
  statSync(path).isDirectory()
    ? readdirSync(path)
        .sort()
        .flatMap(name => filesIn(join(path, name)))
    : [path];

const hashOf = paths => {
  const hash = createHash('sha256');
  for (const file of paths.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
};

export const unlessStamped = (stamp, paths, work) => {
  const hash = hashOf(paths);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  // Interrupted work must not leave the stamp of an earlier state.
  rmSync(stamp, { force: true });
  work();
  writeFileSync(stamp, hash);
};

export const install = () =>
  unlessStamped('node_modules/.installed', ['package-lock.json'], () => {
    console.log('Installing packages …');
    run('npm', ['ci', '--ignore-scripts', '--no-audit', '--no-fund', '--loglevel=error']);
  });

/** Returns the build's folder. The mode 'sweep' puts all code into one file. */
export const buildBrowserApp = (mode = 'production') => {
  const folder = mode === 'sweep' ? 'dist/sweep' : 'dist/web';
  mkdirSync('dist', { recursive: true });
  const sources = ['src', 'index.ts', 'index.html', 'vite.config.mts', 'package-lock.json'];
  unlessStamped(`${folder}.built`, sources, () => {
    console.log('Building the browser app …');
    run(bin('vite'), ['build', '--mode', mode, '--logLevel', 'warn']);
    for (const file of filesIn(folder).filter(name => /\.(js|css|html|svg|ttf|wasm)$/.test(name)))
      writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  });
  return folder;
};
