import type { Failure } from '@/appModules/cabinetShared/store/cabinetRequest';
import type { WithText } from '@/appModules/cabinetShared/store/phaseActions';

/** The failure text of sent lists and records. It says 稍后 where the cabinets' default says 稍候. */
export const withRefusalText = ({ refusal }: Failure): WithText => [
  refusal?.resultMessage || '网络请求失败，请稍后再试',
];
