import { idle } from '@/store/kit/watch';

export const dataAnalytics = () => ({
  watcher_getSession: idle,
  watcher_bindSessionWithUserName: idle,
  watcher_pageOpenLog: idle,
  watcher_appMessageClick: idle,
});
