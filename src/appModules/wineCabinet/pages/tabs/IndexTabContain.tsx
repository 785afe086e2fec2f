import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import { type BottomTab, BottomTabs } from '@/components/screen/tabs/BottomTabs';
import type { IconName } from '@/components/ui/Iconfont';
import { storage } from '@/platform/storage';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { TabBarItem } from '../../components/cabinetComponents';
import { Colors } from '../../constants/CabinetColors';
import { EventNames } from '../../constants/events';
import type { CabinetPageProps, CabinetParams } from '../../params';
import { selectCurrentCabinet } from '../../store/selectors';
import HomePage from '../cabinetWines/HomePage';
import { SCAN_TIP_KEY } from './scanTipKey';

const mapState = (state: RootState) => ({ cabinetType: selectCurrentCabinet(state)?.cabinetType });

type Props = CabinetPageProps<'IndexTabContain'> & ReturnType<typeof mapState>;
type Tab = BottomTab<CabinetParams, SubAppScreenProps> & { routeName: string };

const icon =
  (name: IconName, focusedName: IconName, type?: 'WineList'): Tab['icon'] =>
  (focused, tintColor) => (
    <TabBarItem
      iconName={name}
      focusedIconName={focusedName}
      focused={focused}
      tintColor={tintColor}
      type={type}
    />
  );

const colors = {
  background: Colors.black,
  border: Colors.black222,
  active: Colors.gold,
  inactive: Colors.whiteCCC,
};

/** The five tabs of a cabinet with a screen. */
class IndexTabContain extends AndroidBackComponent<Props> {
  private readonly tabs: Tab[] = [
    { routeName: 'HomePage', label: '藏酒', icon: icon('icon-storage', 'icon-storage-full'), page: HomePage },
    {
      routeName: 'WineListPage',
      label: '选酒单',
      icon: icon('icon-cabinet-winelist', 'icon-cabinet-winefull', 'WineList'),
      load: () => import('../chooseWines/WineListPage'),
    },
    {
      routeName: 'AddWineIndexPage',
      label: '扫码存酒',
      icon: icon('icon-scan', 'icon-scan'),
      onPress: () => this.openScanner(),
    },
    {
      routeName: 'AccessRecordListPage',
      label: '存取记录',
      icon: icon('icon-clock', 'icon-clock-full'),
      load: () => import('../records/AccessRecordListPage'),
    },
    this.props.cabinetType === 'LB-2400'
      ? {
          routeName: 'SettingIndexPage',
          label: '设置',
          icon: icon('icon-setting', 'icon-setting-full'),
          load: () => import('../settings/SettingIndexPage'),
        }
      : {
          routeName: 'SettingIndexPage',
          label: '喜欢',
          icon: icon('icon-favorite-hollow', 'icon-favorite'),
          load: () => import('../favourites/LikeListPage'),
        },
  ];

  private tabIndex = Math.max(
    this.tabs.findIndex(tab => !tab.onPress && tab.routeName === this.props.params.initialRouteName),
    0,
  );

  override render() {
    const { navigation, params, screenProps } = this.props;
    return (
      <BottomTabs
        tabs={this.tabs}
        initialTab={this.tabIndex}
        initialParams={params}
        colors={colors}
        navigation={navigation}
        screenProps={screenProps}
        onChange={this.announceTab}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    this.onFocus(() => this.announceTab(this.tabIndex));
  }

  override shouldComponentUpdate() {
    return false;
  }

  private announceTab = (tabIndex: number) => {
    this.tabIndex = tabIndex;
    eventBus.emit(EventNames.WineCabinetTabChangeRender, { tabIndex });
  };

  private async openScanner() {
    const isPrompt = await storage.getItem(SCAN_TIP_KEY).catch(() => null);
    if (this.mounted && this.props.navigation.isFocused())
      this.props.navigation.navigate(isPrompt === 'false' ? 'AddWineScanPage' : 'ScanTipPage');
  }
}

export default connect(mapState)(IndexTabContain);
