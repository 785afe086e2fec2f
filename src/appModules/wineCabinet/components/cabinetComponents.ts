import { createDiscernBottomBar } from '@/appModules/cabinetShared/components/createDiscernBottomBar';
import { createFooterRequestStateView } from '@/appModules/cabinetShared/components/createFooterRequestStateView';
import { Colors } from '../constants/CabinetColors';

export { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
export { CabinetLoadingView as LoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
export {
  AndroidBackComponent,
  AndroidBackComponent as CabinetAndroidBackComponent,
} from '@/components/screen/AndroidBackComponent';
export { CabinetNavBar as NavBar } from './CabinetNavBar';
export { CabinetPage } from './CabinetPage';
export { CabinetTabBarItem as TabBarItem } from './CabinetTabBarItem';
export { ChooseWineModal } from './ChooseWineModal';
export { FullScreenRequestStateView } from './FullScreenRequestStateView';
export { GoldButton } from './GoldButton';
export { WineItem } from './WineItem';

export const FooterRequestStateView = createFooterRequestStateView(Colors.black, Colors.gray78);
export const DiscernBottomBar = createDiscernBottomBar(Colors.balck15, { fontSize: 18, color: Colors.gold });
