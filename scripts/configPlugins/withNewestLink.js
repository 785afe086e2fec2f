const { withMainActivity } = require('expo/config-plugins');
const insertCode = require('./insertCode');

/**
 * Android keeps the activity of an app that it has ended in the background. The activity starts again with the link
 * that opened it first, and gets a link that was tapped now only afterwards. React Native reads the first one.
 */
module.exports = config =>
  withMainActivity(config, mod => {
    insertCode(mod, /^ {4}super\.onCreate\(null\)$/m, 'used-link', forgetUsedLink);
    insertCode(mod, /^ {2}override fun onCreate\(/m, 'newest-link', onNewIntent);
    return mod;
  });

const forgetUsedLink = `    if (savedInstanceState != null ||
        intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent.data = null
    }`;

const onNewIntent = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
