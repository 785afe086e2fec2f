import { reportError } from '@/platform/reportError';
import type { MainTabItem } from '@/store/appCore/tabItems';
import { currentStore } from '@/store/currentStore';
import { selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';
import type { RootNavigation } from './rootParams';

interface Options {
  /** Shows the item's own tab. */
  select?: () => void;
  /** Called when the press leads somewhere, after any login. */
  onOpen?: () => void;
}

/** What a tab that the server configures does: open the label camera, open a page above the tabs, or show itself. */
export const pressTabItem = (
  item: MainTabItem,
  navigation: RootNavigation,
  { select, onOpen }: Options = {},
) => {
  if (item.Screen === 'DiscernWineHome') {
    onOpen?.();
    return void enterIntoTakePhotoPage(navigation);
  }
  const open = () => {
    const routeName = item.ShowTabBarOnPress && item.PageName;
    if (routeName || select) onOpen?.();
    if (routeName) navigation.open({ routeName, params: { ...item.PageParams } });
    else select?.();
  };
  const state = currentStore().getState();
  if (!item.NeedLogin || selectIsLoggedIn(state)) return open();
  navigation.navigate(selectLoginRoute(state), { paramCallBackSuccessFn: open });
};

const enterIntoTakePhotoPage = async (navigation: RootNavigation) => {
  // Imported late, to keep the permission code out of the first load.
  await import('@/utils/device/permissionGates').then(gates => gates.cameraGate()).catch(reportError);
  navigation.navigate('DiscernWineHome', { transitionSpec: { duration: 0 } });
};
