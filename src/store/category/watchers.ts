import { watch, workOf } from '@/store/kit/watch';
import { categoryActions } from './actions';

const work = workOf(() => import('./workers'));

export const categoryWatchers = [watch(categoryActions.getCategorysByType, work('loadCategories'))];
