import {
  isValidTabItem,
  localAppIndexTabItems,
  type MainTabItem,
  type MainTabItems,
  type TabKey,
} from '@/store/appCore/tabItems';

/** Older servers still send outdated items for these two tabs. */
const guarded: TabKey[] = ['TwoTabItem', 'ThreeTabItem'];
const MIN_APP_VERSION_CODE = 202;

/** The item to show in a tab: the server's, or else the built-in one. */
export const shownTabItem = (key: TabKey, held: Partial<MainTabItems> | null): MainTabItem => {
  const item = held?.[key];
  const isForThisVersion = !guarded.includes(key) || (item?.AppVersionCode ?? 0) >= MIN_APP_VERSION_CODE;
  return isValidTabItem(item) && isForThisVersion ? item : localAppIndexTabItems[key];
};
