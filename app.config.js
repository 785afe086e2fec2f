// Adds to app.json what depends on the build and on src/config/settings.ts.
const { require: requireTypeScript } = require('tsx/cjs/api');
const withLightTheme = require('./scripts/configPlugins/withLightTheme');
const withNewestLink = require('./scripts/configPlugins/withNewestLink');
const withOwnLinksInBrowser = require('./scripts/configPlugins/withOwnLinksInBrowser');
const withPlainHttp = require('./scripts/configPlugins/withPlainHttp');
const withoutWebCapture = require('./scripts/configPlugins/withoutWebCapture');
const withQueriedSchemes = require('./scripts/configPlugins/withQueriedSchemes');
const withShortcutAtLaunch = require('./scripts/configPlugins/withShortcutAtLaunch');
const withSystemSplashExit = require('./scripts/configPlugins/withSystemSplashExit');

const { hostName } = requireTypeScript('./src/config/hosts.ts', __filename);
const { appVersion, baseUrls } = requireTypeScript('./src/config/settings.ts', __filename);
const { UrlUtil } = requireTypeScript('./src/config/UrlUtil.ts', __filename);

/** The app opens https links to these hosts. */
const linkHosts = [hostName('appWeb'), hostName('hkWeb')];

const plainHttpHosts = [...Object.values(UrlUtil).map(baseUrl => baseUrl()), ...Object.values(baseUrls)]
  .map(baseUrl => new URL(baseUrl))
  .filter(({ protocol }) => protocol === 'http:')
  .map(({ hostname }) => hostname);

module.exports = ({ config }) => {
  const { url, codeSigningCertificate } = config.updates ?? {};
  if (url && !codeSigningCertificate)
    throw new Error('updates.url needs updates.codeSigningCertificate: unsigned bundles must not run.');

  const standIn = process.env.EXPO_PUBLIC_BACKEND;
  return {
    ...config,
    version: appVersion.name,
    ios: {
      ...config.ios,
      buildNumber: String(appVersion.code),
      associatedDomains: [...linkHosts, hostName('image')].map(host => `applinks:${host}`),
    },
    android: {
      ...config.android,
      versionCode: appVersion.code,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: linkHosts.map(host => ({ scheme: 'https', host })),
        },
      ],
    },
    // The app checks by itself, once the user has accepted the privacy terms.
    updates: { ...config.updates, enabled: Boolean(url), checkAutomatically: 'NEVER' },
    plugins: [
      ...config.plugins,
      [withPlainHttp, [...plainHttpHosts, ...(standIn ? [new URL(standIn).hostname] : [])]],
      withQueriedSchemes,
      withSystemSplashExit,
      withLightTheme,
      withShortcutAtLaunch,
      withOwnLinksInBrowser,
      withNewestLink,
      withoutWebCapture,
    ],
  };
};
