import { ScrollView, StyleSheet, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { androidPermissions } from '@/platform/androidPermissions';
import { appState } from '@/platform/appState';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { CommonStyle } from '@/theme/CommonStyle';
import { leavingApp } from '@/utils/device/leavingApp';
import { areNotificationsOn, openNotificationSettings } from '@/utils/device/notificationSettings';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { SettingRow } from './SettingRow';

/** The permissions that a web page explains and then requests, by the names that it sends. */
const explainedPermissions = {
  CAMERA: {
    title: '相机',
    url: AppConfig.CameraAccessPrivacyPageUrl,
    permission: PermissionUtil.Permissions.Camera,
    onAndroid: 'CAMERA',
  },
  Album: {
    title: '相册',
    url: AppConfig.AlbumAccessPrivacyPageUrl,
    permission: PermissionUtil.Permissions.Album,
    onAndroid: 'WRITE_EXTERNAL_STORAGE',
  },
} as const;
type ExplainedPermission = keyof typeof explainedPermissions;

/** Faster than anyone answers the system's question. */
const AT_ONCE_MS = 500;

export default class PermissionSetting extends BasePage<RootPageProps<'PermissionSetting'>> {
  override state = { CAMERA: false, Album: false, permissionNotification: false };

  override render() {
    return (
      <Page title="系统权限管理" backgroundColor={CommonStyle.bggray}>
        <ScrollView contentContainerStyle={styles.list}>
          <Text style={styles.note}>
            为向您提供更好的用户体验，澄醴阁在特定场景可能需要向您申请以下手机系统权限。
          </Text>
          <PermissionRow
            title="允许澄醴阁访问相机权限"
            description="为您提供拍照查酒功能、管理智能酒柜、用于联系客服提供图片沟通"
            isGranted={this.state.CAMERA}
            onPress={() => this.explain('CAMERA')}
          />
          <PermissionRow
            title="允许澄醴阁访问相册权限"
            description="帮助您实现图片和文件的保存和读取"
            isGranted={this.state.Album}
            onPress={() => this.explain('Album')}
          />
          <PermissionRow
            title="允许接收推送消息通知权限"
            description="可以及时收到澄醴阁App推送的消息"
            isGranted={this.state.permissionNotification}
            onPress={this.requestNotificationPermission}
          />
          <PermissionRow
            title="允许澄醴阁使用蓝牙权限"
            description="帮助您进行智慧酒柜的Wi-Fi配网"
            onPress={openBluetoothSettings}
          />
          <PermissionRow
            title="允许澄醴阁使用位置权限"
            description="帮助您进行智慧酒柜配网时获取Wi-Fi信息需要开启定位权限"
            onPress={openAppSettings}
          />
        </ScrollView>
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.keep(appState.onChange(state => state === 'active' && this.checkPermissions()));
    this.listen(DeviceEvents.AgreePermissions, ({ type }) => {
      if (type === 'CAMERA' || type === 'Album') this.requestPermission(type).catch(console.warn);
    });
    this.checkPermissions();
  }

  private async checkPermissions() {
    try {
      const CAMERA = await PermissionUtil.checkPermission(explainedPermissions.CAMERA.permission);
      const Album = await PermissionUtil.checkPermission(explainedPermissions.Album.permission);
      if (this.mounted) this.setState({ CAMERA, Album });
      const permissionNotification = await areNotificationsOn();
      if (this.mounted) this.setState({ permissionNotification });
    } catch (error) {
      console.warn(error);
    }
  }

  private explain(name: ExplainedPermission) {
    const { title, url } = explainedPermissions[name];
    this.props.navigation.navigate('WebViewPage', {
      url: `${url}&isEnable=${this.state[name]}`,
      title,
      showNavBar: true,
      needLogin: false,
    });
  }

  private async requestPermission(name: ExplainedPermission) {
    // Only the system settings can withdraw a permission.
    if (this.state[name]) return openAppSettings();
    const askedAt = Date.now();
    const answer = await requestSystemPermission(name);
    if (!this.mounted || answer === 'never_ask_again') return;
    // iOS asks only once, and denies every further request at once. After the customer's own refusal App Review
    // (5.1.1) allows no way to the settings.
    if (osIsIos && answer === 'denied' && Date.now() - askedAt < AT_ONCE_MS)
      return NoticeUtil.showDialog({
        title: `已拒绝授权，请前往设置开启${explainedPermissions[name].title}权限`,
        confirmButtonText: '去开启',
        callbackConfirm: openAppSettings,
      });
    NoticeUtil.showToast({ text: answer === 'granted' ? '授权成功' : '已拒绝授权' });
    this.setState({ [name]: answer === 'granted' });
  }

  private requestNotificationPermission = () => {
    leavingApp();
    if (!this.state.permissionNotification) NoticeUtil.showToast({ text: '请手动开启' });
    openNotificationSettings();
  };
}

/** Without `PermissionUtil`'s rationale on Android: the web page has given it. */
const requestSystemPermission = async (name: ExplainedPermission) => {
  if (!osIsIos) return androidPermissions.request(explainedPermissions[name].onAndroid);
  return (await PermissionUtil.requestPermission(explainedPermissions[name].permission))
    ? 'granted'
    : 'denied';
};

const openAppSettings = () => {
  leavingApp();
  if (osIsIos) RNBridgeModuleUtil.gotoAppSetting();
  else nativeModules.VersionModule?.gotoDefaultSetting();
};

const openBluetoothSettings = () => {
  if (osIsIos) return openAppSettings();
  leavingApp();
  nativeModules.VersionModule?.gotoSettingByName('android.settings.BLUETOOTH_SETTINGS');
};

interface RowProps {
  title: string;
  description: string;
  isGranted?: boolean;
  onPress: () => void;
}

const PermissionRow = ({ title, description, isGranted, onPress }: RowProps) => (
  <SettingRow detail={isGranted ? '已允许,可修改' : '权限设置'} onPress={onPress}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={2} style={styles.description}>
        {description}
      </Text>
    </View>
  </SettingRow>
);

const styles = StyleSheet.create({
  list: { gap: 1 },
  note: { padding: 15, fontSize: 13, lineHeight: 19, color: CommonStyle.black9 },
  texts: { flex: 1, paddingVertical: 14 },
  title: { fontSize: 15, fontWeight: 'bold' },
  description: { marginTop: 5, fontSize: 12, lineHeight: 17, color: CommonStyle.black9 },
});
