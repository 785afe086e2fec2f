const { withAndroidManifest } = require('expo/config-plugins');

/** Android 11 and later hide other apps too. Declares the same schemes as iOS's `LSApplicationQueriesSchemes`. */
module.exports = config =>
  withAndroidManifest(config, mod => {
    const [queries] = (mod.modResults.manifest.queries ??= [{}]);
    queries.intent ??= [];
    for (const scheme of config.ios.infoPlist.LSApplicationQueriesSchemes) {
      if (queries.intent.some(({ data }) => data?.[0].$['android:scheme'] === scheme)) continue;
      queries.intent.push({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      });
    }
    return mod;
  });
