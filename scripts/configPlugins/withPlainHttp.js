const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
} = require('expo/config-plugins');

/** Allows plain http for these hosts and for no other. */
module.exports = (config, hosts) =>
  [withIosExceptions, withAndroidRules, withAndroidRulesInManifest].reduce(
    (result, plugin) => plugin(result, hosts),
    config,
  );

const withIosExceptions = (config, hosts) =>
  withInfoPlist(config, mod => {
    mod.modResults.NSAppTransportSecurity = {
      NSAllowsArbitraryLoads: false,
      // For Metro, in a debug build.
      NSAllowsLocalNetworking: true,
      NSExceptionDomains: Object.fromEntries(
        hosts.map(host => [host, { NSExceptionAllowsInsecureHTTPLoads: true }]),
      ),
    };
    return mod;
  });

const withAndroidRules = (config, hosts) =>
  withDangerousMod(config, [
    'android',
    mod => {
      const write = (sourceSet, rules) => {
        const folder = join(mod.modRequest.platformProjectRoot, 'app/src', sourceSet, 'res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(
          join(folder, 'network_security_config.xml'),
          `<?xml version="1.0" encoding="utf-8"?>\n<network-security-config>${rules}</network-security-config>\n`,
        );
      };
      // Android's parser throws on a repeated host and on a `domain-config` without any.
      const domains = [...new Set(hosts)]
        .map(host => `<domain includeSubdomains="false">${host}</domain>`)
        .join('');
      const exceptions =
        domains && `<domain-config cleartextTrafficPermitted="true">${domains}</domain-config>`;
      write('main', `<base-config cleartextTrafficPermitted="false"/>${exceptions}`);
      // These rules override the debug manifest's `usesCleartextTraffic`, and Metro serves plain http.
      for (const debug of ['debug', 'debugOptimized'])
        write(debug, '<base-config cleartextTrafficPermitted="true"/>');
      return mod;
    },
  ]);

const withAndroidRulesInManifest = config =>
  withAndroidManifest(config, mod => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return mod;
  });
