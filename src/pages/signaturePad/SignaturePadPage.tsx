import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Landscape } from '@/components/screen/Landscape';
import { Page } from '@/components/screen/Page';
import { TextButton } from '@/components/ui/TextButton';
import type { RootPageProps } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';
import { osIsIos } from '@/platform/os';
import { screen } from '@/platform/screen';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { compareVersions } from '@/utils/compareVersions';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { SignatureCanvas, type SignatureCanvasHandle } from './SignatureCanvas';

const mapState = ({ appCoreStore }: RootState) => ({ versionName: appCoreStore.appVersionInfo.versionName });
type Props = RootPageProps<'SignaturePadPage'> & ReturnType<typeof mapState>;

/** The iOS app couldn't rotate the screen up to this version. */
const LAST_PORTRAIT_VERSION = '6.9.7';

/** A sheet that a retailer's web page asks the user to sign. */
class SignaturePadPage extends BasePage<Props> {
  private readonly isPortrait = isPortraitApp(this.props.versionName);
  private readonly canvas = createRef<SignatureCanvasHandle>();
  private result = '';
  private isLeft = false;

  override doSomeThingBeforeWillMount() {
    orientation.lockToLandscapeLeft();
  }

  override doSomeThingBeforeWillUnmount() {
    if (!this.isLeft) orientation.lockToPortrait();
  }

  override onAndroidBack() {
    this.onBack();
    return true;
  }

  onBack = () => {
    if (this.isLeft) return;
    this.isLeft = true;
    orientation.lockToPortrait();
    this.props.params.callBackFn?.(this.result, this.isPortrait);
    this.props.navigation.goBack();
  };

  private finish = async () => {
    // If the canvas doesn't respond, the user can press again.
    const signature = await this.canvas.current?.getDataURL().catch(() => undefined);
    if (signature === undefined) return;
    if (ExtraUtil.isNullStr(signature)) {
      NoticeUtil.showNoticeToast({ type: 'warn', text: '请先手动签名' });
      return;
    }
    this.result = signature;
    this.onBack();
  };

  override render() {
    const { isPortrait } = this;
    return (
      <Page
        backgroundColor={CommonStyle.bggray}
        bar={
          <>
            {!isPortrait && <SystemBar content="dark-content" hidden />}
            <NavBar
              title="请正楷签名"
              topbarBgColor={CommonStyle.bggray}
              barStyle="dark-content"
              hideStatusBar={!isPortrait}
              leftViewPaddingLeft={isPortrait ? 0 : Math.max(15, screen.landscapeInset)}
              leftPress={this.onBack}
            />
          </>
        }
      >
        <Landscape navigation={this.props.navigation} />
        <SignatureCanvas ref={this.canvas} penMinWidth={2} penMaxWidth={3} style={styles.canvas} />
        <View style={[styles.buttons, { paddingRight: isPortrait ? 20 : 70 }]}>
          <PadButton text="返回" onPress={this.onBack} />
          <PadButton text="重写" onPress={() => this.canvas.current?.clear()} />
          <PadButton text="完成" isMain onPress={this.finish} />
        </View>
      </Page>
    );
  }
}

export default connect(mapState)(SignaturePadPage);

const isPortraitApp = (versionName = '') =>
  osIsIos && /^\d/.test(versionName) && compareVersions(versionName, LAST_PORTRAIT_VERSION) <= 0;

const PadButton = ({ text, isMain, onPress }: { text: string; isMain?: boolean; onPress: () => void }) => (
  <TextButton
    text={text}
    containerStyle={[styles.button, isMain && styles.mainButton]}
    style={[styles.buttonText, isMain && styles.mainButtonText]}
    guard="main"
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  canvas: { backgroundColor: CommonStyle.white },
  buttons: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 30 },
  button: {
    flexShrink: 1,
    width: 66,
    height: 29,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: CommonStyle.gray40,
  },
  buttonText: { fontSize: 14, color: CommonStyle.gray40 },
  mainButton: { borderColor: CommonStyle.bgred, backgroundColor: CommonStyle.bgred },
  mainButtonText: { color: CommonStyle.white },
});
