export type { PagerHandle } from './Pager.types';
export { ScrollPager as Pager } from './ScrollPager';
