import { watch } from '@/store/kit/watch';
import { homeAdDataActionStartCreate } from './actions';
import { getHomeAdData } from './workers';

export const homeWatchers = [watch(homeAdDataActionStartCreate, getHomeAdData)];
