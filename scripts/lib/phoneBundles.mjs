export const BUNDLE_FOLDER = '.cache/phones';

/** Built into the bundles. The simulated phone sends what goes there to the server of the test. */
export const BUNDLE_STAND_IN = 'http://stand-in.test:8080';
