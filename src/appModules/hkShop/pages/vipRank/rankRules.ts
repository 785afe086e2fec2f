import { VipRankType } from '../../constants/hkConstants';
import type { HKAccount } from '../../store/session/types';
import { getUserVipName } from '../../utils/hkCommonUtil';

const { NORMAL, VIP, VIPNew, VIPPlus, VIPPlusNew, BLACK_GOLD, BLACK_GOLDNew } = VipRankType;

/** The columns of the progress line: their ranks, and the yearly spending that reaches them. */
export const steps: { name: string; ranks: string[]; from: number }[] = [
  { name: getUserVipName(NORMAL), ranks: [NORMAL], from: 0 },
  { name: getUserVipName(VIP), ranks: [VIP, VIPNew], from: 2000 },
  { name: getUserVipName(VIPPlusNew), ranks: [VIPPlus, VIPPlusNew], from: 20_000 },
  { name: getUserVipName(BLACK_GOLDNew), ranks: [BLACK_GOLD, BLACK_GOLDNew], from: 100_000 },
];

const stepOf = ({ accountRankType }: HKAccount) =>
  steps.findIndex(({ ranks }) => ranks.includes(accountRankType ?? ''));

export const rankIndexOf = (account: HKAccount) => Math.max(stepOf(account), 0);

/** From 0 to 1 along the whole line; 0 for a rank that isn't on it. */
export const progressOf = (account: HKAccount) => {
  const step = stepOf(account);
  if (step < 0) return 0;
  const next = steps[step + 1];
  if (!next) return 1;
  const progress = (step + (Number(account.monetary) || 0) / next.from) / (steps.length - 1);
  return Math.min(Math.max(progress, 0), 1);
};

export const rankNameOf = (account: HKAccount) => {
  const step = stepOf(account);
  return getUserVipName(
    account.plus && (step === 0 || step === 1) ? VIP : (account.accountRankType ?? undefined),
  );
};

/** Cuts a text at its "<b>" marks. A run that is never closed reaches to the end. */
export const runsOf = (text?: string | null) =>
  String(text ?? '')
    .split(/<b>(.*?)(?:<\/b>|$)/s)
    .map((part, index) => ({ text: part, isBold: index % 2 === 1 }))
    .filter(run => run.text !== '');
