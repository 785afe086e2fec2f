import { AppConfig } from '@/config/AppConfig';

type Build = { AppVersion: string; HotUpdateVersionCode: number };

/** The installed version, and the bundle's where that differs. */
export const versionText = (installed?: string, { AppVersion, HotUpdateVersionCode }: Build = AppConfig) => {
  const suffix = HotUpdateVersionCode > 0 ? `_${HotUpdateVersionCode}` : '';
  if (!installed) return AppVersion ? `Version=${AppVersion}${suffix}` : '未知';
  if (!AppVersion || AppVersion === installed) return `V${installed}${suffix}`;
  return `V${installed} (${AppVersion}${suffix})`;
};

export const cacheSizeText = (bytes: number) => `${Math.round((bytes / 1_048_576) * 100) / 100}M`;

export const maskedUserName = (name: string) =>
  name.length > 7 ? `${name.slice(0, 3)}****${name.slice(7)}` : name;
