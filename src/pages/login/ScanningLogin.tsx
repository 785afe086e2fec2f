import { createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Page } from '@/components/screen/Page';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { NoticeToast } from '@/components/ui/NoticeToast';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ScanningLoginStates } from '@/constants/enums';
import computer from '@/img/computerLogin.png';
import type { RootPageProps } from '@/navigation/rootParams';
import { loginActions } from '@/store/login/actions';
import { type RootState, selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';

const mapState = (state: RootState) => ({
  isLoggedIn: selectIsLoggedIn(state),
  userName: state.accountIndexStore.UserInfo?.UserName,
  loginRoute: selectLoginRoute(state),
});
const { scanningLoginStart, scanningLoginCancel } = loginActions;
const actions = { scanningLoginStart, scanningLoginCancel };
type Props = RootPageProps<'ScanningLogin'> & ReturnType<typeof mapState> & typeof actions;

/** Asks the member whether the computer whose code was scanned may log in. */
class ScanningLogin extends AndroidBackComponent<Props> {
  override state = { isLogining: false, noticeError: '' };
  private readonly toast = createRef<NoticeToast>();

  override doSomeThingBeforeDidMount() {
    const { navigation, isLoggedIn, loginRoute } = this.props;
    if (!isLoggedIn) navigation.navigate(loginRoute);
  }

  override onBack = () => {
    this.props.params.callbackFn?.();
    this.props.navigation.goBack();
  };

  private requestFor(state: ScanningLoginStates) {
    const { params, userName } = this.props;
    return { token: params.token ?? '', state, userName };
  }

  private onLoginPcByApp = () => {
    if (this.state.isLogining) return;
    this.setState({ isLogining: true, noticeError: '' });
    this.props.scanningLoginStart(
      this.requestFor(ScanningLoginStates.AUTH),
      () => {
        if (!this.mounted) return;
        this.setState({ isLogining: false });
        const { navigation } = this.props;
        // Closes the scanner below this page as well, unless the user has gone on already.
        const callback = () => navigation.isFocused() && navigation.pop(2);
        this.toast.current?.showSuccess({ text: '登录成功', duration: 700, callback });
      },
      noticeError => this.mounted && this.setState({ isLogining: false, noticeError }),
    );
  };

  private onCancelLogin = () => {
    if (this.state.isLogining) this.props.scanningLoginCancel();
    this.props.scanningLoginStart(this.requestFor(ScanningLoginStates.CANCEL));
    this.onBack();
  };

  override render() {
    const { isLogining, noticeError } = this.state;
    return (
      <Page title="扫码登录" onBack={this.onBack} overlay={<NoticeToast ref={this.toast} />}>
        <View style={styles.content}>
          <Image source={computer} style={styles.computer} />
          <Text style={styles.title}>电脑端登录确认</Text>
          <Text style={styles.warning}>请不要扫描来源不明的二维码</Text>
          <Text style={styles.error}>{noticeError}</Text>
        </View>
        <LoadingButton
          text="确认登录电脑端"
          isLoading={isLogining}
          style={styles.confirm}
          onPress={this.onLoginPcByApp}
        />
        <TextButton
          text="取消登录"
          style={styles.cancelText}
          containerStyle={styles.cancel}
          onPress={this.onCancelLogin}
        />
      </Page>
    );
  }
}

export default connect(mapState, actions)(ScanningLogin);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  computer: { width: '60%', height: undefined, aspectRatio: 2 },
  title: { marginTop: 24, fontSize: 20, fontWeight: 'bold' },
  warning: { marginTop: 12, fontSize: 14, color: CommonStyle.black9 },
  // Keeps its space, so that the layout doesn't jump.
  error: {
    minHeight: 40,
    marginTop: 12,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    color: CommonStyle.bgred,
    textAlign: 'center',
  },
  confirm: { alignSelf: 'center' },
  cancel: {
    width: '70%',
    aspectRatio: 20 / 3,
    marginTop: 16,
    marginBottom: '20%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    borderWidth: 1,
    borderColor: CommonStyle.grayddd,
  },
  cancelText: { fontSize: 18, color: CommonStyle.black6 },
});
