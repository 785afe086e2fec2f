import { createRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import AppVersionUpdateInfoModal, {
  type AppVersionUpdateInfoModalHandle,
} from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Text } from '@/components/ui/Text';
import logo from '@/img/reglogo.png';
import type { RootPageProps } from '@/navigation/rootParams';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { checkAppUpdate } from './checkAppUpdate';
import { SettingRow } from './SettingRow';
import { versionText } from './settingTexts';

export default class AboutApp extends BasePage<RootPageProps<'AboutApp'>> {
  override state = { nowAppVersionIsNewest: false };
  private readonly updateDialog = createRef<AppVersionUpdateInfoModalHandle>();

  override render() {
    return (
      <Page
        title={String(this.props.params.headerTitle ?? '')}
        backgroundColor={CommonStyle.bggray}
        overlay={<AppVersionUpdateInfoModal ref={this.updateDialog} />}
      >
        <InstalledVersion />
        {this.state.nowAppVersionIsNewest ? (
          <Text style={styles.newest}>已是最新版本</Text>
        ) : (
          <SettingRow title="点击检查更新" onPress={this.checkAppUpdate} />
        )}
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.checkAppUpdate();
  }

  private checkAppUpdate = () =>
    checkAppUpdate({
      dialog: this.updateDialog,
      mode: 'about',
      onNewest: this.whileMounted(() => {
        this.setState({ nowAppVersionIsNewest: true });
        NoticeUtil.showToast({ text: '当前已是最新版本' });
      }),
    });
}

const InstalledVersion = () => {
  const { height } = useWindowDimensions();
  const versionName = useAppSelector(state => state.appCoreStore.appVersionInfo.versionName);
  return (
    <View style={[styles.block, { height: height / 4 }]}>
      <Image source={logo} style={styles.logo} />
      <Text style={styles.version}>版本号 {versionText(versionName)}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: 80, height: 80, borderRadius: 40 },
  version: { marginTop: 14, fontSize: 14, color: CommonStyle.black6 },
  newest: { fontSize: 15, lineHeight: 50, textAlign: 'center', backgroundColor: CommonStyle.white },
});
