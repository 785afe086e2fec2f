export const SHOP = 'https://www.marvessan.example';
export const KNOWLEDGE = 'https://know.marvessan.example';
export const IMAGES = 'https://img.marvessan.example';
export const VIDEO = `${IMAGES}/video/pour.webm`;
