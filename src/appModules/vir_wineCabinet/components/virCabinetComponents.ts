import { createDiscernBottomBar } from '@/appModules/cabinetShared/components/createDiscernBottomBar';
import { createFooterRequestStateView } from '@/appModules/cabinetShared/components/createFooterRequestStateView';
import { Colors } from '../constants/VirCabinetColors';

export { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
export { CabinetLoadingView as LoadingView } from '@/appModules/cabinetShared/components/CabinetLoadingView';
export { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
export { CabinetAndroidBackComponent } from './CabinetAndroidBackComponent';
export { FullScreenRequestStateView } from './FullScreenRequestStateView';
export { VirCabinetNavBar as NavBar } from './VirCabinetNavBar';
export { VirCabinetPage } from './VirCabinetPage';
export { VirCabinetTabBarItem as TabBarItem } from './VirCabinetTabBarItem';

export const FooterRequestStateView = createFooterRequestStateView(Colors.white, Colors.gray80);
export const DiscernBottomBar = createDiscernBottomBar(Colors.bgred, { fontSize: 15, color: Colors.white });
