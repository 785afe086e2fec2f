// Setup shared by all commands. It runs before anything is installed, so it imports Node's own modules only.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { gzipSync } from 'node:zlib';

export const root = fileURLToPath(new URL('../..', import.meta.url));
process.chdir(root);

/** Ends the process with the command's own exit code when it fails. */
export const run = (command, args) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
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

const onPath = names =>
  names
    .flatMap(name => process.env.PATH.split(delimiter).map(folder => join(folder, name)))
    .find(file => existsSync(file));

const browserNames = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** A Chromium and a font with Chinese characters, brought by apt-get where they are missing. */
export const browser = () => {
  const hasFont = () => {
    const { status, stdout } = spawnSync('fc-list', [':lang=zh', 'file'], { encoding: 'utf8' });
    return status === 0 && stdout.trim() !== '';
  };
  const found = process.env.CHROMIUM ?? onPath(browserNames);
  if (found && (process.platform !== 'linux' || hasFont())) return found;

  const aptCommand =
    'apt-get update && apt-get install -y chromium-headless-shell fonts-wqy-microhei fontconfig';
  console.log('Installing a browser and a Chinese font …');
  try {
    execFileSync('sh', ['-c', `(${aptCommand}) >/dev/null`], {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  } catch {
    console.error(
      `The journeys need a Chromium and a Chinese font. With administrator's rights: ${aptCommand}`,
    );
    process.exit(1);
  }
  return onPath(browserNames);
};
