/**
 * The hosts, salts, keys and ids that a release replaces. The retailer's servers hold the same salts and keys.
 * docs/going-live.md names the few values that stand elsewhere.
 */
export type Mode = 'Pro' | 'Test' | 'CS';

export const mode: Mode = 'Pro';

/** The code must grow with every release. */
export const appVersion = { name: '8.1.4', code: 203 };

/** Bare host names in lower case. Links are routed by host, so each must be unique. */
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
  mall: { Pro: 'mall.marvessan.example' },
  miniMall: { Pro: 'minimall.marvessan.example' },
  knowledge: { Pro: 'know.marvessan.example' },
  hkWeb: { Pro: 'www.marvessanhk.example' },
  /** The web pages that the QR code on a smart label's back leads to. */
  labelCard: { Pro: 'card.marvessan.example' },
  labelRecognition: { Pro: 'label.marvessan.example' },
  api2: { Pro: 'api2.marvessan.example' },
  wineApi: { Pro: 'wineapi.marvessan.example' },
  cabinetApi: {
    Pro: 'cabinet.marvessan.example',
    Test: 'test-cabinet.marvessan.example',
    CS: 'cs-cabinet.marvessan.example',
  },
  image: { Pro: 'img.marvessan.example' },
  pointsWeb: { Pro: 'points.marvessan.example', Test: 'test-points.marvessan.example' },
  pointsApi: { Pro: 'pointsapi.marvessan.example', Test: 'test-pointsapi.marvessan.example' },
} as const;

/** Base URLs that may have hosts or folders of their own. */
export const baseUrls = {
  /** Holds the file of the Hong Kong shop's VIP levels. */
  hkVipLevels: `https://${hosts.appWeb[mode]}`,
  /** The Hong Kong shop's web site, with its configuration file. */
  hkSite: `https://${hosts.hkWeb.Pro}`,
  /** Goes in front of the `Cover` of a winery, region or grape. */
  wineCovers: `https://${hosts.image.Pro}/`,
};

/** Web pages on these and their sub-domains get the login as cookies, and only they may command the app. */
export const mainDomain = 'marvessan.example';
export const hkDomain = 'marvessanhk.example';

/** The retailer's sites in other regions. Scanned links to them open inside the app. */
export const regionalDomains = [hkDomain];

export const requestSalt = 'q7Lm2vXc9Rt4Yb6Nw8Ks1';
/** Salts for signing a label upload and the read mark of its record. */
export const labelUploadSalt = 'kzpwhvtqmx';
export const recordReadSalt = 'vqnbtrwlzmks4826';
export const hkLoginKey = 'mVs7Qe2LkT9xRb4Y';
/** The cabinet server's header tokens: a key of 16 characters and a prefix of 22. */
export const cabinetAuth = { cipherKey: 'Wc8nR3tYk6Lp2Zq9', tokenPrefix: 'WineCabinet_ApiAuthKey' };
/** The short video that explains the general cabinet. */
export const cabinetGuideVideoId = '5f0c2e1a-7b34-4c8d-9e21-0a6b7c8d9e10';
export const wineDatabaseToken = 'quap738152';
/** The key is sent with each request to the points mall; the secret only signs it. */
export const pointsMall = {
  appKey: 'k2trewq8mzna61vbxoplu7yh4jsdgf0e',
  appSecret: 'r5vjw2ncq8ty3mxk9hdb6zpf1gsa7ule',
};

export const weChatAppId = 'wx0000000000000000';
export const miniProgramId = 'gh_000000000000';
export const serviceHotline = '400-000-0000';
/** The critics whose scores rank Chinese wines, by the server's score type. */
export const chineseWineCritics = [
  { type: 1, initials: 'VJ' },
  { type: 2, initials: 'CG' },
];
export const appStoreId = '0000000000';
/** The app's entry in the government's register of web sites and apps. */
export const siteLicence = { number: '沪ICP备00000000号-1A', registerUrl: 'https://beian.example/' };

/** The service that turns speech into text; its values come with the release. */
export const speechService = {
  appId: '00000000',
  apiKey: 'speechServiceApiKey00000',
  secretKey: 'speechServiceSecretKey0000000000',
};

/** The separators in the string that signs a Hong Kong request. */
export const hkSignatureLabels = { authToken: 'authToken', nonce: 'nonce', frog: 'frog' };
export const hkWeChatPayAppId = 'wx0000000000000852';
/** The service hotline as it is dialled from abroad. */
export const hkServiceHotline = `+86 ${serviceHotline}`;
export const hkPartnerName = '伙伴积分';
export const hkPickUpPoint = { id: 'HK_SELF_GET', address: '香港九龙观塘开源道澄醴阁自提点' };

/** The public key that verifies script bundles (ECDSA P-256, SPKI, Base64). */
export const bundleMakerKey =
  'MFkwEwYHKoZIzj0CAQYIKoZIzj0DAQcDQgAEkRDcEQzTy4MvpYp4cf8IF7VaPCAJYsetc9lY9IDpjOdVQT/8ca/3PL2x+EVu/t+KaZxmpBaXGH4U0Fng3uKNEg==';

/** The app's ids at the service that delivers script bundles. */
export const HotUpdateAppKeys = {
  ios: { appId: 31706, appKey: 'Tq4mZ8xVb2Lr9WcN-6kYs3Hd' },
  android: { appId: 31707, appKey: 'Jf7pR2nXw5Gt-9QvLc4Bz8Km' },
};
