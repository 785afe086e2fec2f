const { withAppDelegate } = require('expo/config-plugins');
const insertCode = require('./insertCode');

/**
 * Under iOS's scene life cycle the launch options no longer name the shortcut that started the app, and
 * expo-quick-actions 6.0.2 reads it only there. This can go with the release that contains
 * EvanBacon/expo-quick-actions#61.
 */
module.exports = config =>
  withAppDelegate(config, mod => {
    insertCode(mod, /^import React$/m, 'shortcut-import', 'internal import ExpoQuickActions');
    insertCode(mod, /^ {2}public override func application\($/m, 'shortcut-at-launch', rememberShortcut);
    return mod;
  });

/** At launch the scene delegate calls this just after it has started JavaScript, so the app reads it later. */
const rememberShortcut = `  public override func application(
    _ application: UIApplication,
    performActionFor shortcutItem: UIApplicationShortcutItem,
    completionHandler: @escaping (Bool) -> Void
  ) {
    _ = ExpoQuickActionsAppDelegate().application(
      application,
      didFinishLaunchingWithOptions: [.shortcutItem: shortcutItem])
    super.application(application, performActionFor: shortcutItem, completionHandler: completionHandler)
  }
`;
