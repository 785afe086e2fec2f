import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const memberShopIndexPageFirstScreen = () => ({
  watcher: watch('memberShopIndexPage_FirstScreen_REQUEST_START', work('loadFirstScreen')),
});

export const memberShopIndexPageTopic = () => ({
  watcher: watch('memberShopIndexPage_Topic_REQUEST_START', work('loadTopic')),
});
