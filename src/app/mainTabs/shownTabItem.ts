import {
  isValidTabItem,
  localAppIndexTabItems,
  type MainTabItem,
  type MainTabItems,
  type TabKey,
} from '@/store/appCore/tabItems';

/** Older servers still send items for older apps to these two. */
const guarded: TabKey[] = ['TwoTabItem', 'ThreeTabItem'];
const OLDEST_APP = 202;

/** What a place of the tab bar shows: the item that the server has sent, or the app's own. */
export const shownTabItem = (key: TabKey, held: Partial<MainTabItems> | null): MainTabItem => {
  const item = held?.[key];
  const isMeantForUs = !guarded.includes(key) || (item?.AppVersionCode ?? 0) >= OLDEST_APP;
  return isValidTabItem(item) && isMeantForUs ? item : localAppIndexTabItems[key];
};
