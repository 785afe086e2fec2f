import { UrlUtil } from '@/config/UrlUtil';

export const SHOP = UrlUtil.getAppBaseUrl();
export const KNOWLEDGE = UrlUtil.getWineKnowledgeBaseUrl();
export const IMAGES = UrlUtil.getImageResourceBaseUrl();
export const HK_SHOP = UrlUtil.getHKShopBaseUrl();
export const VIDEO = `${IMAGES}/video/pour.webm`;
/** 圣洛朗修院酒庄 in the wine database: several vintages, and a winery with every field. */
export const WINE_ID = '50b083c5-ea14-6f2c-8f26-017daa18c6a5';
