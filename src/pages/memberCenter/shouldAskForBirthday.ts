import type { AccountIndexStore } from '@/store/accountIndex/reducer';

/** Members without a birthday on file are asked for it, once in a calendar month. */
export const shouldAskForBirthday = (
  {
    LoginState,
    IsFillInBirthday,
    UnFillInBirthdayLastHintMonth,
  }: Pick<AccountIndexStore, 'LoginState' | 'IsFillInBirthday' | 'UnFillInBirthdayLastHintMonth'>,
  month: number,
) => LoginState && !IsFillInBirthday && month !== UnFillInBirthdayLastHintMonth;
