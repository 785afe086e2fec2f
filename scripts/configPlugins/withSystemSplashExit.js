const { withMainActivity } = require('expo/config-plugins');
const insertCode = require('./insertCode');

/**
 * Android 12 and 13 hand their splash screen over to an app that listens for its end, as expo-splash-screen does, and
 * crash it when its user has left and returned meanwhile: issuetracker.google.com/issues/242118185.
 */
module.exports = config =>
  withMainActivity(config, mod => {
    insertCode(mod, /^ {2}override fun onCreate\(/m, 'system-splash-exit', onStart);
    return mod;
  });

/** The system asks for a listener when the activity resumes. */
const onStart = `  override fun onStart() {
    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()
    super.onStart()
  }
`;
