import { lazyWorkers, watch } from '@/store/kit/watch';
import { categoryActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const categoryWatchers = [watch(categoryActions.getCategorysByType, worker('loadCategories'))];
