import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import {
  AndroidBackComponent,
  ColorInfo,
  HKPage,
  LoadingView,
  listener_EventEmitter,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { AsyncActionStateCode, userBaseInfoUtil } from '../../store/session/userBaseInfoUtil';
import { requireHKLogin } from '../../utils/hkLogin';
import { EntryRow } from '../memberCenter/EntryRow';
import { HKAvatar } from '../memberCenter/HKAvatar';

const entries = [
  ['收货地址', 'AddressManageList'],
  ['电子邮箱', 'ChangeEMail'],
  ['修改密码', 'ChangePWByOldPW'],
] as const;

export default class SetPage extends AndroidBackComponent<HKPageProps<'SetPage'>> {
  private readonly loadingView = createRef<LoadingView>();

  override render() {
    const { navigation } = this.props;
    return (
      <HKPage
        title="设置"
        onBack={() => this.onBack()}
        overlay={<LoadingView ref={this.loadingView} backgroundColor={ColorInfo.bgLoadingView} />}
      >
        <View style={styles.portrait}>
          <Text style={styles.title}>头像</Text>
          <HKAvatar size={50} />
        </View>
        {entries.map(([title, route]) => (
          <EntryRow
            key={route}
            title={title}
            onPress={() => requireHKLogin(navigation, () => navigation.navigate(route))}
          />
        ))}
        <TextButton
          text="退出登录"
          guard="hk"
          containerStyle={styles.exit}
          style={[styles.title, styles.exitText]}
          onPress={() =>
            NoticeUtil.showDialog({ title: '确定要退出登录吗？', callbackConfirm: this.confirmExit })
          }
        />
      </HKPage>
    );
  }

  /** Ends the session on this phone only; the main shop's login stays. */
  private confirmExit = () => {
    this.loadingView.current?.showLoading();
    userBaseInfoUtil.removeUserBaseInfo(code => {
      this.loadingView.current?.hindLoading();
      if (code !== AsyncActionStateCode.removeSuccess)
        return NoticeUtil.showToast({ text: '退出登录失败，请重新尝试' });
      eventBus.emit(listener_EventEmitter.setToken);
      if (this.mounted) this.onBack();
    });
  };
}

const styles = StyleSheet.create({
  portrait: {
    marginVertical: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: ColorInfo.white,
  },
  title: { fontSize: 15 },
  exit: {
    height: 50,
    marginTop: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorInfo.white,
  },
  exitText: { color: ColorInfo.bgred },
});
