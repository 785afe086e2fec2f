import { idle } from '@/store/kit/watch';

export const newOverseaShopIndexPageProductList = () => ({ watcher: idle });
