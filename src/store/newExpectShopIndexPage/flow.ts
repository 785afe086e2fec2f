import { idle } from '@/store/kit/watch';

export const newExpectShopIndexPageProductList = () => ({ watcher: idle });
