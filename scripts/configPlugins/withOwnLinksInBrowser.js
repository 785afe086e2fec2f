const { withMainActivity } = require('expo/config-plugins');
const insertCode = require('./insertCode');

/**
 * The app claims all https addresses of the retailer's hosts. Android would return to it even those that it
 * hands to the system for the browser. iOS leaves an app's own links to the browser by itself.
 */
module.exports = config =>
  withMainActivity(config, mod => {
    const imports = 'import android.content.Intent\nimport android.net.Uri';
    insertCode(mod, /^import android\.os\.Build$/m, 'own-links-imports', imports);
    insertCode(mod, /^ {2}override fun onCreate\(/m, 'own-links-in-browser', startActivity);
    return mod;
  });

/** The selector names what every browser can open, and no app that claims certain hosts. */
const startActivity = `  override fun startActivity(intent: Intent) {
    if (intent.scheme == "https" &&
        Intent(intent).setPackage(packageName).resolveActivity(packageManager) != null) {
      intent.selector =
          Intent(Intent.ACTION_VIEW, Uri.fromParts("http", "", null)).addCategory(Intent.CATEGORY_BROWSABLE)
      intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    }
    super.startActivity(intent)
  }
`;
