import { idle } from '@/store/kit/watch';

export const memberShopIndexPageFirstScreen = () => ({ watcher: idle });

export const memberShopIndexPageTopic = () => ({ watcher: idle });
