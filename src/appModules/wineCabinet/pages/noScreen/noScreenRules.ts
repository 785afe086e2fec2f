import { ExtraUtil } from '@/utils/ExtraUtil';

const OFFLINE_GRACE_MS = 9000;

export interface Connection {
  isOnline: boolean;
  /** When the first offline report came, while the cabinet still counts as online. */
  offlineSince?: number;
}

/** An online cabinet counts as offline only once it has been reported so for a while. */
export const connectionAfter = (
  { isOnline, offlineSince }: Connection,
  isReportedOnline: boolean,
  now: number,
): Connection => {
  if (isReportedOnline || !isOnline) return { isOnline: isReportedOnline };
  if (offlineSince === undefined) return { isOnline, offlineSince: now };
  return now - offlineSince > OFFLINE_GRACE_MS ? { isOnline: false } : { isOnline, offlineSince };
};

export const cabinetCodeOf = (bluetoothName?: string | null) =>
  String(bluetoothName ?? '').replace(/^LB/, '');

export const NAME_HINT = '名称不能超过4个中文';

/** The validation error for a cabinet name, if any. */
export const cabinetNameProblem = (name: string) => {
  if (ExtraUtil.isNullStr(name)) return '酒柜名不能为空';
  if ((name.match(/[\u0100-\uffff]/g) ?? []).length > 4) return NAME_HINT;
  if (name.length > 20) return '酒柜名称长度不能超过20';
};
