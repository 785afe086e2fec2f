const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { withSettingsGradle } = require('expo/config-plugins');

const command = 'commandLine("node", "../scripts/configPlugins/withoutWebCapture.js")';

/**
 * On Android, react-native-webview gives any page the camera and the microphone once the app may use them.
 * Gradle runs this file before each build, so a newly installed library is patched too.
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

const refuseCapture = () => {
  const file = require
    .resolve('react-native-webview/package.json')
    .replace(
      'package.json',
      'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    );
  const source = readFileSync(file, 'utf8');
  const grant = /(?<=RESOURCE_(AUDIO|VIDEO)_CAPTURE\)\) \{\s*androidPermission = )[\w.]+/g;
  if (source.match(grant)?.length !== 2)
    throw new Error(`${file} has changed. Check that it still refuses camera and microphone to web pages.`);
  // Not written in place: some package managers link one file into several projects.
  rmSync(file);
  writeFileSync(file, source.replace(grant, 'null'));
};

if (require.main === module) refuseCapture();
