/**
 * Every setting of the build. The retailer's servers hold the same salts and keys;
 * a release replaces the values here and nowhere else.
 */
export type Mode = 'Pro' | 'Test' | 'CS';

export const mode: Mode = 'Pro';

/** Bare host names. Links are told apart by them, so no two may be equal. */
export const hosts = {
  appWeb: {
    Pro: 'www.marvessan.example',
    Test: 'test-www.marvessan.example',
    CS: 'cs-www.marvessan.example',
  },
  appApi: {
    Pro: 'appapi.marvessan.example',
    Test: 'test-appapi.marvessan.example',
    CS: 'cs-appapi.marvessan.example',
  },
  analytics: { Pro: 'log.marvessan.example', Test: 'dev-log.marvessan.example' },
  mobileMall: { Pro: 'm.marvessan.example' },
  knowledge: { Pro: 'know.marvessan.example' },
  hkWeb: { Pro: 'www.marvessanhk.example' },
  labelRecognition: { Pro: 'label.marvessan.example' },
  api2: { Pro: 'api2.marvessan.example' },
  wineApi: { Pro: 'wineapi.marvessan.example' },
  image: { Pro: 'img.marvessan.example' },
  pointsWeb: { Pro: 'points.marvessan.example', Test: 'test-points.marvessan.example' },
  pointsApi: { Pro: 'pointsapi.marvessan.example', Test: 'test-pointsapi.marvessan.example' },
} as const;

/** Cookies for web pages are set for these and their sub-domains. */
export const mainDomain = 'marvessan.example';
export const hkDomain = 'marvessanhk.example';

export const requestSalt = 'q7Lm2vXc9Rt4Yb6Nw8Ks1';
export const recordReadSalt = 'h3Gd8PzW5e';
export const hkLoginKey = 'mVs7Qe2LkT9xRb4Y';
export const wineDatabaseToken = 'quap738152';

export const weChatAppId = 'wx0000000000000000';
export const miniProgramId = 'gh_000000000000';
export const serviceHotline = '400-000-0000';
