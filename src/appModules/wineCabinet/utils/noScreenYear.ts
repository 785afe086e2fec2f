import { NO_VINTAGE } from '@/appModules/cabinetShared/utils/wineInput';
import { ExtraUtil } from '@/utils/ExtraUtil';

export const NV = 'NV';

/** A year as a cabinet without a screen shows and takes it: every form of "no vintage" is "NV". */
export const noScreenYear = (year?: string | number | null) => {
  const text = String(year ?? '').trim();
  return ExtraUtil.isNullStr(text) || text === '0' || text === NO_VINTAGE ? NV : text;
};
