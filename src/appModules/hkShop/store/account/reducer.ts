import { userInfoTypes } from '../actionTypes';
import { dataSlice } from '../kit/slices';
import type { HKAccount } from '../session/types';

export const userInfoAndEMailStore = dataSlice(
  userInfoTypes,
  {} as HKAccount,
  (body: HKAccount) => body,
  'onRequest',
);
