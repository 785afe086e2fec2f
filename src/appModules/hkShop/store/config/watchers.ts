import { watch } from '@/store/kit/watch';
import { getConfigStart } from './actions';
import { getConfig } from './workers';

export const configWatchers = [watch(getConfigStart, getConfig)];
