// What can be checked of the native builds without Gradle and Xcode.
import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { bundleFile } from './simulator/bundle.mjs';

// The compilers run side by side, and beside the other tests.
vi.setConfig({ testTimeout: 300_000 });

const require = createRequire(import.meta.url);
const appJson = require('../../app.json').expo;

const run = (command, args, cwd) =>
  promisify(execFile)(resolve('node_modules', command), args, {
    cwd,
    env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_PUBLIC_BACKEND: '' },
    maxBuffer: 50e6,
  });

const read = path => readFileSync(path, 'utf8');

test.concurrent.each(['android', 'ios'])('Hermes compiles the %s bundle', async os => {
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
  const args = ['-emit-binary', '-O0', '-w', `-out=.cache/${os}.hbc`, bundleFile(os)];
  await run(`hermes-compiler/hermesc/${folder}/hermesc`, args);
});

test.concurrent('the libraries have the versions that Expo expects', () =>
  run('.bin/expo', ['install', '--check']));

test.concurrent('no library needs jcenter(), which Gradle 9 lacks', async () => {
  const autolinking = async command =>
    JSON.parse((await run('.bin/expo-modules-autolinking', [command, '-p', 'android', '--json'])).stdout);
  const [{ dependencies }, { modules }] = await Promise.all(
    ['react-native-config', 'resolve'].map(autolinking),
  );
  const folders = [
    ...Object.values(dependencies).map(({ platforms }) => platforms.android.sourceDir),
    ...modules.flatMap(({ projects = [] }) => projects.map(({ sourceDir }) => sourceDir)),
  ];
  const gradleFiles = folders.flatMap(folder =>
    readdirSync(folder)
      .filter(name => /\w\.gradle(\.kts)?$/.test(name))
      .map(name => `${folder}/${name}`),
  );
  expect(gradleFiles.join()).toContain('react-native-cookie-manager');
  expect(gradleFiles.filter(file => read(file).includes('jcenter()'))).toEqual([]);
});

test.concurrent('prebuild makes both projects', async () => {
  // In a copy: a developer's own android/ and ios/ stay as they are.
  const project = resolve('.cache/prebuild');
  rmSync(project, { recursive: true, force: true });
  mkdirSync(project, { recursive: true });
  for (const file of ['package.json', 'app.config.js']) cpSync(file, `${project}/${file}`);
  // With bundle updates set up as docs/phones.md says.
  const updates = { url: 'https://updates.test', codeSigningCertificate: './certificate.pem' };
  writeFileSync(`${project}/app.json`, JSON.stringify({ expo: { ...appJson, updates } }));
  writeFileSync(`${project}/certificate.pem`, 'certificate');
  for (const folder of ['node_modules', 'scripts', 'src'])
    symlinkSync(resolve(folder), `${project}/${folder}`);
  await run('.bin/expo', ['prebuild', '--no-install'], project);
  const android = path => read(`${project}/android/app/src/main/${path}`);
  const ios = path => read(`${project}/ios/app/${path}`);

  // The other tests start the bundles by this name.
  const javaFolder = `java/${appJson.android.package.replaceAll('.', '/')}`;
  expect(android(`${javaFolder}/MainActivity.kt`)).toMatch(/getMainComponentName.* = "main"/);
  // Expo's scene delegate starts "main" too. Without one an app built with Xcode 27 stops at launch.
  expect(ios('SceneDelegate.swift')).toContain('class SceneDelegate: ExpoAppSceneDelegate');
  expect(ios('AppDelegate.swift')).not.toMatch(/startReactNative|reactNativeFactoryModuleName/);

  // Without a runtime version expo-updates turns itself off.
  expect(ios('Supporting/Expo.plist')).toMatch(/EXUpdatesRuntimeVersion<\/key>\s*<string>\d/);
  expect(android('res/values/strings.xml')).toMatch(/name="expo_runtime_version"[^>]*>\d/);

  const prompts = [...ios('Info.plist').matchAll(/UsageDescription<\/key>\s*<string>(.*?)</g)].map(
    ([, text]) => text,
  );
  expect(prompts).not.toEqual([]);
  expect(prompts.filter(text => !/^\p{Script=Han}/u.test(text))).toEqual([]);

  // Web pages get no camera, microphone or downloads: Gradle runs this script before it compiles the web view.
  const [, script] = /"node", "(.*withoutWebCapture.js)"/.exec(read(`${project}/android/settings.gradle`));
  await promisify(execFile)('node', [script], { cwd: `${project}/android` });
  const webView = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
  expect(read(`${webView}/RNCWebChromeClient.java`)).not.toContain('androidPermission = Manifest');
  expect(read(`${webView}/RNCWebViewManagerImpl.kt`)).toMatch(
    /DownloadListener \{.*-> return@DownloadListener\n/,
  );

  const manifest = android('AndroidManifest.xml');
  expect(android('res/values/styles.xml')).toMatch(/name="AppTheme" parent="Theme.AppCompat.Light/);
  // iOS terminates an app that lacks a usage description. Its share sheet and web views can save pictures.
  const uses = ['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd', 'SpeechRecognition'];
  expect(
    ios('Info.plist')
      .match(/(?<=<key>NS)\w+(?=UsageDescription)/g)
      .sort(),
  ).toEqual([...uses, 'BluetoothAlways', 'LocationWhenInUse'].sort());
  expect(manifest).toContain('@xml/network_security_config');
  const networkRules = android('res/xml/network_security_config.xml');
  expect(networkRules).toContain('<base-config cleartextTrafficPermitted="false"/>');
  expect(networkRules).not.toContain(hostName('appApi'));
  for (const host of [hostName('appWeb'), hostName('hkWeb')]) {
    expect(manifest).toContain(`android:scheme="https" android:host="${host}"`);
    expect(ios('app.entitlements')).toContain(`applinks:${host}`);
  }
});

test('bundle updates are on only with a signing certificate', () => {
  const updatesWith = updates => require('../../app.config.js')({ config: { ...appJson, updates } }).updates;
  const url = 'https://updates.test';
  expect(updatesWith({ enabled: true }).enabled).toBe(false);
  expect(() => updatesWith({ url })).toThrow('codeSigningCertificate');
  expect(updatesWith({ url, codeSigningCertificate: './certificate.pem' }).enabled).toBe(true);
});
