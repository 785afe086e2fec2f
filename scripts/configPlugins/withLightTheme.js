const { withAndroidStyles } = require('expo/config-plugins');

/**
 * The app has no dark mode. Android's generated theme follows the system all the same, and would then give
 * text fields white letters on the app's white.
 */
module.exports = config =>
  withAndroidStyles(config, mod => {
    const theme = mod.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Some vendors' systems invert light themes that don't refuse it.
    const name = 'android:forceDarkAllowed';
    theme.item = [...theme.item.filter(({ $ }) => $.name !== name), { $: { name }, _: 'false' }];
    return mod;
  });
