const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { withSettingsGradle } = require('expo/config-plugins');

const command = 'commandLine("node", "../scripts/configPlugins/withoutWebCapture.js")';

/**
 * On Android, react-native-webview gives any page the camera and the microphone once the app may use them, and
 * saves any file that a page sends in the phone's downloads. Gradle runs this file before each build, so a newly
 * installed library is patched too.
 */
module.exports = config =>
  withSettingsGradle(config, mod => {
    if (!mod.modResults.contents.includes(command))
      mod.modResults.contents += `
providers.exec {
  workingDir(rootDir)
  ${command}
}.standardOutput.asText.get()
`;
    return mod;
  });

const refuse = (name, pattern, count, replacement) => {
  const file = require
    .resolve('react-native-webview/package.json')
    .replace('package.json', `android/src/main/java/com/reactnativecommunity/webview/${name}`);
  const source = readFileSync(file, 'utf8');
  if (source.match(pattern)?.length !== count)
    throw new Error(
      `${file} has changed. Check that web pages still get no camera, microphone or downloads.`,
    );
  // Not written in place: some package managers link one file into several projects.
  rmSync(file);
  writeFileSync(file, source.replace(pattern, replacement));
};

// Both patterns also match what has been patched already.
if (require.main === module) {
  const capturePermission = /(?<=RESOURCE_(AUDIO|VIDEO)_CAPTURE\)\) \{\s*androidPermission = )[\w.]+/g;
  refuse('RNCWebChromeClient.java', capturePermission, 2, 'null');
  const downloadListener = /(?<=setDownloadListener\(DownloadListener \{[^>\n]*->).*/g;
  refuse('RNCWebViewManagerImpl.kt', downloadListener, 1, ' return@DownloadListener');
}
