import { hostName } from './hosts';
import { type Mode, mode } from './settings';

/** The base URLs of one mode, each without a trailing "/". */
export const urlsOf = (forMode: Mode) => {
  const https = (kind: Parameters<typeof hostName>[0]) => `https://${hostName(kind, forMode)}`;
  return {
    getAppBaseUrl: () => https('appWeb'),
    getAppAPIBaseUrl: () => https('appApi'),
    getDataAnalysisAPIBaseUrl: () =>
      forMode === 'Test'
        ? `http://${hostName('analytics', forMode)}:8891/api`
        : `${https('analytics')}:34568/apiRecord`,
    getJFShopAppBaseUrl: () => https('pointsWeb'),
    getJFShopAppAPIBaseUrl: () => https('pointsApi'),
    getMmallBaseUrl: () => https('mobileMall'),
    getWineKnowledgeBaseUrl: () => https('knowledge'),
    getWineKnowledgeAppApiBaseUrl: () => https('knowledge'),
    getWineKnowledgeIndexUrl: () => `https://${hostName('appWeb', 'Pro')}/mainsite/videoinfo`,
    getHKShopBaseUrl: () => https('hkWeb'),
    getHKShopAPIBaseUrl: () => `${https('hkWeb')}/hkshop`,
    getDiscernWineBaseUrl: () => `http://${hostName('labelRecognition', forMode)}:18085`,
    getArtificialRecognitionWineBaseUrl: () => https('api2'),
    getAPI2BaseUrl: () => https('api2'),
    getAPIBaseUrl: () => https('wineApi'),
    getImageResourceBaseUrl: () => https('image'),
  };
};

export const UrlUtil = urlsOf(mode);
