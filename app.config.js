// Adds to app.json what depends on the build.
const withLightTheme = require('./scripts/configPlugins/withLightTheme');
const withOwnLinksInBrowser = require('./scripts/configPlugins/withOwnLinksInBrowser');
const withPlainHttp = require('./scripts/configPlugins/withPlainHttp');
const withoutWebCapture = require('./scripts/configPlugins/withoutWebCapture');
const withQueriedSchemes = require('./scripts/configPlugins/withQueriedSchemes');
const withShortcutAtLaunch = require('./scripts/configPlugins/withShortcutAtLaunch');

module.exports = ({ config }) => {
  const { url, codeSigningCertificate } = config.updates ?? {};
  if (url && !codeSigningCertificate)
    throw new Error('updates.url needs updates.codeSigningCertificate: unsigned bundles must not run.');

  const standIn = process.env.EXPO_PUBLIC_BACKEND;
  const plainHttpHosts = [...config.extra.plainHttpHosts, ...(standIn ? [new URL(standIn).hostname] : [])];
  return {
    ...config,
    // The app checks by itself, once the user has accepted the privacy terms.
    updates: { ...config.updates, enabled: Boolean(url), checkAutomatically: 'NEVER' },
    plugins: [
      ...config.plugins,
      [withPlainHttp, plainHttpHosts],
      withQueriedSchemes,
      withLightTheme,
      withShortcutAtLaunch,
      withOwnLinksInBrowser,
      withoutWebCapture,
    ],
  };
};
