import { watch } from '@/store/kit/watch';
import { getUserOrderNumGroupActionStartCreate } from './actions';
import { getUserOrderNumGroup } from './workers';

export const orderNumGroupWatchers = [watch(getUserOrderNumGroupActionStartCreate, getUserOrderNumGroup)];
