import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const category = () => ({ watcher: watch('Category_REQUEST_START', work('loadCategories')) });
