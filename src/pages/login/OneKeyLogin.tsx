import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Text } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import type { OneKeyLoginEvent } from '@/platform/nativeModules/types';
import { osIsIos } from '@/platform/os';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { loginActions } from '@/store/login/actions';
import type { RootState } from '@/store/selectors';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { ShanYanHelper, ShanYanResultCodes } from '@/utils/nativeModules/ShanYanHelper';
import { shopHelper } from '@/utils/shopHelper';
import { completeLogin, forwardedParams } from './completeLogin';
// Bundled with this page, so that the fallback shows without a download.
import './SmsLogin';

const mapState = ({ appCoreStore }: RootState) => ({ clientId: appCoreStore.clientId });
const actions = {
  oneKeyLoginStart: loginActions.oneKeyLoginStart,
  accountIndex_requestStart: accountIndexActions.accountIndex_requestStart,
};
type Props = RootPageProps<'OneKeyLogin'> & ReturnType<typeof mapState> & typeof actions;

const FAILED = '一键登录失败，请尝试使用其他登录方式';

/**
 * One-key login with the phone's own number. The carrier shows its own page above this one; on any failure the
 * SMS login replaces it.
 */
class OneKeyLogin extends BasePage<Props, { tipText: string }> {
  override state = { tipText: '' };
  private isLogining = false;
  /** Undefined once the page is being left: later carrier events are ignored. */
  private unsubscribe?: () => void;

  override doSomeThingBeforeDidMount() {
    this.unsubscribe = this.keep(ShanYanHelper.addListener(this.onCarrierEvent));
    // No transition: this page hasn't shown anything yet.
    ShanYanHelper.directLoginPage().catch(() => this.toSmsLogin('', 'replaceAtOnce'));
  }

  private stopListening() {
    this.unsubscribe?.();
    this.unsubscribe = undefined;
  }

  private onCarrierEvent = ({ type, result, code, data }: OneKeyLoginEvent) => {
    if (type === 'itemClick') {
      if (code === ShanYanResultCodes.ClickCancel) {
        this.closeCarrierPage();
        this.goBack();
      } else if (code === ShanYanResultCodes.ClickChangeBtn) this.toSmsLogin();
      return;
    }
    if (type !== 'one_key_login' || this.isLogining) return;
    if (result) this.logIn((typeof data === 'string' ? data : data?.token) ?? '');
    else if (code === ShanYanResultCodes.ClickCancel) this.goBack();
    else this.toSmsLogin(FAILED);
  };

  private logIn(token: string) {
    const timestamp = Date.now();
    this.isLogining = true;
    this.setState({ tipText: '登录中...' });
    this.props.oneKeyLoginStart(
      {
        token,
        md5Code: shopHelper.getShopApiMd5SignStr(`${token}${timestamp}`),
        timestamp,
        platform: osIsIos ? 'ios' : 'android',
        deviceUniqueId: this.props.clientId,
      },
      secrets =>
        completeLogin(this, secrets, {
          onAccount: this.closeCarrierPage,
          onFailed: () => this.toSmsLogin(FAILED),
        }),
      text => this.toSmsLogin(text),
    );
  }

  private toSmsLogin(text?: string, how: 'replace' | 'replaceAtOnce' = 'replace') {
    if (!this.mounted || !this.unsubscribe) return;
    const { navigation, params } = this.props;
    navigation.open({ routeName: 'SmsLogin', params: forwardedParams(params) }, how);
    this.closeCarrierPage();
    if (text) NoticeUtil.showToast({ text, duration: 1000 });
  }

  private closeCarrierPage = () => {
    this.stopListening();
    ShanYanHelper.closeLoginPage();
  };

  private goBack = () => {
    this.stopListening();
    this.props.params.callbackFn?.();
    this.props.navigation.close();
  };

  override render() {
    const { tipText } = this.state;
    return (
      <Page title="一键登录" onBack={this.goBack}>
        <View style={styles.middle}>
          <View style={styles.box}>
            <ActivityIndicator size="small" color={CommonStyle.white} />
            {tipText !== '' && <Text style={styles.tip}>{tipText}</Text>}
          </View>
        </View>
      </Page>
    );
  }
}

export default connect(mapState, actions)(OneKeyLogin);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: '16%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: accents.darkMask,
  },
  tip: { marginTop: 6, fontSize: 11, color: CommonStyle.white },
});
