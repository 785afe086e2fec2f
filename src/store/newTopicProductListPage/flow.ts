import { idle } from '@/store/kit/watch';

export const newTopicProductListPageProductList = () => ({ watcher: idle });
