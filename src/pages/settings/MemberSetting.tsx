import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import AppVersionUpdateInfoModal, {
  type AppVersionUpdateInfoModalHandle,
} from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { Avatar } from '@/components/member/Avatar';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { appStoreId, mode, siteLicence } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps, RootTarget } from '@/navigation/rootParams';
import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { HttpCacheUtil } from '@/utils/nativeModules/HttpCacheUtil';
import { checkAppUpdate } from './checkAppUpdate';
import { accountWebPage, openForMember } from './memberPages';
import { SettingGroup, SettingRow } from './SettingRow';
import { cacheSizeText, maskedUserName, versionText } from './settingTexts';

const ABOUT_TITLE = '澄醴阁APP版本';

/** These pages show their popups again after the cache is cleared. */
const popupPageCodes = [
  'App_PaiZhaoChaJiu_Result',
  'App_MemberCenter',
  'App_MemberShop_Home',
  'App_FutureShop_Home',
  'App_OverseaShop_Home',
  'App_ProductDetail',
  'AppHome',
];

const mapState = ({ accountIndexStore: { LoginState, UserInfo, IsCompany }, appCoreStore }: RootState) => ({
  LoginState,
  UserInfo,
  IsCompany,
  versionName: appCoreStore.appVersionInfo.versionName,
});
type Props = RootPageProps<'MemberSetting'> & ReturnType<typeof mapState>;

class MemberSetting extends BasePage<Props> {
  override state = { cacheSize: cacheSizeText(0) };
  private readonly updateDialog = createRef<AppVersionUpdateInfoModalHandle>();
  private measurementId = 0;

  override render() {
    const { LoginState, IsCompany, versionName, navigation } = this.props;
    return (
      <Page
        title="设置"
        backgroundColor={CommonStyle.bggray}
        overlay={<AppVersionUpdateInfoModal ref={this.updateDialog} />}
      >
        <ScrollView>
          <SettingGroup>
            {LoginState && this.renderProfile()}
            {IsCompany
              ? this.renderWebRow('企业信息', '/account/companyInfo')
              : this.renderWebRow('会员等级', '/account/mygrade')}
          </SettingGroup>
          <SettingGroup>
            <SettingRow
              title="收货地址"
              detail="设置默认地址、新增、修改、删除"
              onPress={this.opening({ routeName: 'AddressManageList' })}
            />
            {this.renderWebRow('发票抬头管理', '/account/InvoiceTitleManage')}
            <SettingRow title="账户与安全" onPress={this.opening({ routeName: 'AccountSecurity' })} />
          </SettingGroup>
          <SettingGroup>
            <SettingRow title="隐私" onPress={() => navigation.navigate('Privacy')} />
            <SettingRow title="App备案号" detail={siteLicence.number} onPress={openRegister} />
            <SettingRow title="我要点评" onPress={writeReview} />
            <SettingRow
              title={ABOUT_TITLE}
              detail={`${mode === 'Pro' ? '' : mode}版本号：${versionText(versionName)}`}
              onPress={() => navigation.navigate('AboutApp', { headerTitle: ABOUT_TITLE })}
            />
          </SettingGroup>
          <SettingGroup>
            <SettingRow
              title="清除缓存"
              detail={`包括图片、数据等    ${this.state.cacheSize}`}
              onPress={() =>
                NoticeUtil.showDialog({ title: '是否确认清除缓存？', callbackConfirm: this.clearCache })
              }
            />
          </SettingGroup>
          {LoginState && (
            <TextButton
              text="退出登录"
              guard="main"
              style={styles.logoutText}
              containerStyle={styles.logout}
              onPress={() =>
                NoticeUtil.showDialog({ title: '确定要退出登录？', callbackConfirm: this.logOut })
              }
            />
          )}
        </ScrollView>
      </Page>
    );
  }

  private renderProfile() {
    const { AvatavrPictureUrl, UserName, NickName } = this.props.UserInfo ?? {};
    return (
      <SettingRow
        detail="头像 昵称"
        height={72}
        onPress={this.opening(accountWebPage('/account/info', '个人信息'))}
      >
        <Avatar source={AvatavrPictureUrl} size={50} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.userName}>
            {maskedUserName(UserName ?? '')}
          </Text>
          <Text numberOfLines={1} style={styles.nickName}>
            昵称：{ExtraUtil.isNullStr(NickName) ? '无' : NickName}
          </Text>
        </View>
      </SettingRow>
    );
  }

  private renderWebRow = (title: string, path: string) => (
    <SettingRow title={title} onPress={this.opening(accountWebPage(path, title))} />
  );

  override doSomeThingBeforeDidMount() {
    this.measureCache();
    checkAppUpdate({ dialog: this.updateDialog, mode: 'settings' });
  }

  private opening = (target: RootTarget) => () => openForMember(this.props.navigation, target);

  /** Shows a size unless a newer one has been requested since. */
  private showSize(size: Promise<number>) {
    const id = ++this.measurementId;
    return size.then(bytes => {
      if (this.mounted && id === this.measurementId) this.setState({ cacheSize: cacheSizeText(bytes) });
    });
  }

  private measureCache = () => this.showSize(HttpCacheUtil.getCacheSize()).catch(console.warn);

  private clearCache = () => {
    this.showSize(HttpCacheUtil.clearCache().then(() => 0)).catch(this.measureCache);
    KeyValueStore.delete(...popupPageCodes.map(code => `AppPopup_${code}`)).catch(console.warn);
  };

  private logOut = () => {
    eventBus.emit(DeviceEvents.LogoutListener, {});
    this.props.navigation.close();
  };
}

export default connect(mapState)(MemberSetting);

const openRegister = () => {
  leavingApp();
  linking.openURL(siteLicence.registerUrl).catch(console.warn);
};

const writeReview = () => {
  leavingApp();
  if (osIsIos)
    linking.openURL(`https://apps.apple.com/app/id${appStoreId}?action=write-review`).catch(console.warn);
  else nativeModules.VersionModule?.launchAppDetail(() => {});
};

const styles = StyleSheet.create({
  names: { flex: 1, marginLeft: 12 },
  userName: { fontSize: 16 },
  nickName: { marginTop: 4, fontSize: 13, color: CommonStyle.black9 },
  logout: {
    width: '90%',
    height: 45,
    marginVertical: 30,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: CommonStyle.bgred,
  },
  logoutText: { fontSize: 16, color: CommonStyle.white },
});
