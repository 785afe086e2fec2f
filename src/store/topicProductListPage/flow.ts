import { idle } from '@/store/kit/watch';

export const topicProductListPageProductList = () => ({ watcher: idle });
