export const SHOP = 'https://www.marvessan.example';
export const KNOWLEDGE = 'https://know.marvessan.example';
export const IMAGES = 'https://img.marvessan.example';
export const VIDEO = `${IMAGES}/video/pour.webm`;
/** 圣洛朗修院酒庄 in the wine database: several vintages, and a winery with every field. */
export const WINE_ID = '50b083c5-ea14-6f2c-8f26-017daa18c6a5';
