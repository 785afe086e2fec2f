import { readdirSync, readFileSync } from 'node:fs';
import vm from 'node:vm';
import { BUNDLE_FOLDER, BUNDLE_STAND_IN } from '../../../scripts/lib/phoneBundles.mjs';

export const bundleFile = os => {
  const folder = `${BUNDLE_FOLDER}/_expo/static/js/${os}`;
  return `${folder}/${readdirSync(folder)[0]}`;
};

const scripts = new Map();

/** Compiled once for all starts. A release differs from the stand-in build in one inlined value. */
export const loadBundle = (os, isRelease) => {
  const key = `${os} ${isRelease}`;
  if (!scripts.has(key)) {
    const filename = bundleFile(os);
    const source = readFileSync(filename, 'utf8');
    const code = isRelease ? source.replace(JSON.stringify(BUNDLE_STAND_IN), 'undefined') : source;
    scripts.set(key, new vm.Script(code, { filename }));
  }
  return scripts.get(key);
};

/** Adds the path of each module to `paths` when it runs, by wrapping Metro's `define`. */
export const recordModules = (globals, paths) => {
  let define;
  const recordingDefine = (factory, path, dependencies) =>
    define(
      (...args) => {
        paths.push(path);
        factory(...args);
      },
      path,
      dependencies,
    );
  Object.defineProperty(globals, '__d', {
    get: () => define && recordingDefine,
    set: value => (define = value),
  });
};
