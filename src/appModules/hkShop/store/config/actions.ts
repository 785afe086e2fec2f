import { configTypes, vipInfoTypes } from '../actionTypes';
import { callbacksStartOf } from '../kit/creators';
import type { HKConfigData, HKVipLevelInfo } from './types';

export const getConfigStart = callbacksStartOf<Partial<HKConfigData>>(configTypes);
export const getVipInfoStart = callbacksStartOf<HKVipLevelInfo>(vipInfoTypes);
