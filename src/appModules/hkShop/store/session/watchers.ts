import { watch } from '@/store/kit/watch';
import { setTokenActionStartCreate } from './actions';
import { setToken } from './workers';

export const sessionWatchers = [watch(setTokenActionStartCreate, setToken)];
