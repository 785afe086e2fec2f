import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text, TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { keyboard } from '@/platform/keyboard';
import { screen } from '@/platform/screen';
import { ColorInfo } from '@/theme/hkColors';
import {
  activateHkWineCouponsByCdkStartCreator,
  getHkWineCouponsCountStartCreator,
} from '../../store/coupon/actions';
import { isSuccess, objectOf } from '../../store/kit/replies';
import { getPrivilegePreOrderResultStartCreator } from '../../store/newOrder/actions';
import type { HKPreOrder, HKPreOrderResult } from '../../store/newOrder/types';
import { SheetHeader } from '../SheetHeader';
import { SingleInputRow } from '../SingleInputRow';

export type WineCashOutcome = { result: true; data: HKPreOrderResult } | { result: false; message: string };

const connector = connect(null, {
  requestBalance: getHkWineCouponsCountStartCreator,
  requestRedemption: activateHkWineCouponsByCdkStartCreator,
  requestPricing: getPrivilegePreOrderResultStartCreator,
});

interface Props extends ConnectedProps<typeof connector> {
  visible?: boolean;
  preOrder?: HKPreOrder | null;
  onConfirm?: (outcome: WineCashOutcome) => void;
  onClosed: () => void;
  coverScreen?: boolean;
  closeDialogByPressMask?: boolean;
  closeDialogByAndroidBack?: boolean;
}

/** An error shows in red as its field's placeholder. */
const emptyForm = {
  amount: '',
  amountError: '',
  isPricing: false,
  code: '',
  codeError: '',
  isRedeeming: false,
};

type State = typeof emptyForm & { balance: number | 'loading' | 'failed' };

/** Applies wine cash to an order. The server decides how much of it the order may use. */
class WineCashSheet extends Component<Props, State> {
  override state: State = { ...emptyForm, balance: 'loading' };
  private readonly sheet = createRef<ModalBoxHandle>();
  private pricingId = 0;

  override componentDidMount() {
    this.loadBalance();
    if (this.props.visible) this.sheet.current?.open();
  }

  override componentDidUpdate({ visible }: Props) {
    if (visible !== this.props.visible) this.sheet.current?.[this.props.visible ? 'open' : 'close']();
  }

  override render() {
    const { amount, amountError, isPricing, code, codeError, isRedeeming } = this.state;
    return (
      <ModalBox
        ref={this.sheet}
        position="bottom"
        avoidKeyboard
        coverScreen={this.props.coverScreen}
        backdropPressToClose={this.props.closeDialogByPressMask}
        backButtonClose={this.props.closeDialogByAndroidBack}
        onClosed={this.onClosed}
      >
        <SheetHeader title="使用红酒券" onClose={() => this.sheet.current?.close()} />
        <View style={styles.content}>
          <View style={styles.amountRow}>
            <Text style={styles.label}>红酒券金额</Text>
            <TextInput
              style={styles.amount}
              aria-label="红酒券金额"
              value={amount}
              maxLength={9}
              keyboardType="numeric"
              returnKeyType="done"
              returnKeyLabel="完成"
              {...placeholder('请输入红酒券金额（整数）', amountError)}
              onChangeText={text => this.setState({ amount: text.replace(/\D/g, ''), amountError: '' })}
            />
            <Text style={[styles.label, styles.red]}>-${this.props.preOrder?.wineCash ?? 0}</Text>
          </View>
          {this.renderBalance()}
          <Text style={[styles.label, styles.hint]}>红酒券还未充入账户？请输入红酒券编码：</Text>
          <SingleInputRow
            style={styles.codeRow}
            value={code}
            {...placeholder('请输入红酒券兑换码', codeError)}
            buttonText="充入"
            buttonDisable={isRedeeming}
            onChangeText={text => this.setState({ code: text, codeError: '' })}
            onPressButton={this.redeem}
          />
          <LoadingButton
            text="确定"
            style={styles.confirm}
            textStyle={styles.confirmText}
            isLoading={isPricing}
            disabled={isPricing || amount === ''}
            onPress={this.apply}
          />
        </View>
      </ModalBox>
    );
  }

  private renderBalance() {
    const { balance } = this.state;
    if (balance === 'loading') return <Text style={styles.balance}>正在获取您的红酒券数量...</Text>;
    if (balance === 'failed')
      return (
        <TextButton
          text="获取红酒券数量失败，请点击重试!"
          style={[styles.balance, styles.red]}
          onPress={this.loadBalance}
        />
      );
    return (
      <Text style={styles.balance}>
        您账户还有<Text style={[styles.balance, styles.red]}>{balance}元</Text>红酒券
      </Text>
    );
  }

  // The order's coupon may change before the sheet opens again, so a running calculation no longer counts.
  private onClosed = () => {
    this.pricingId++;
    this.setState(emptyForm, this.props.onClosed);
  };

  private loadBalance = () => {
    this.setState({ balance: 'loading' });
    this.props.requestBalance(
      null,
      body => this.setState({ balance: isSuccess(body) ? (body.object ?? 0) : 'failed' }),
      () => this.setState({ balance: 'failed' }),
    );
  };

  private apply = () => {
    const { preOrder } = this.props;
    if (!preOrder) return;
    keyboard.dismiss();
    const wineCash = Number(this.state.amount);
    const id = ++this.pricingId;
    const fail = (message: string) => {
      if (id !== this.pricingId) return;
      this.report({ result: false, message });
      this.setState({ isPricing: false, amount: '', amountError: message });
    };
    this.setState({ isPricing: true });
    this.props.requestPricing(
      { ...preOrder, wineCash },
      body => {
        if (id !== this.pricingId) return;
        const data = objectOf(body);
        if (!data) return fail(body.message || '红酒券使用失败');
        const allowed = Number(data.wineCashSave ?? 0);
        // If the server allows a different amount, it is only shown; a second press applies it.
        this.setState({ isPricing: false });
        if (allowed === wineCash) this.report({ result: true, data });
        else this.setState({ amount: String(Math.floor(allowed)) });
      },
      fail,
    );
  };

  private report(outcome: WineCashOutcome) {
    const isMounted = !!this.sheet.current;
    if (isMounted) this.props.onConfirm?.(outcome);
  }

  private redeem = () => {
    keyboard.dismiss();
    if (!this.state.code) return;
    const finish = (codeError: string) => this.setState({ isRedeeming: false, code: '', codeError });
    this.setState({ isRedeeming: true });
    this.props.requestRedemption(
      { cdk: this.state.code },
      body => {
        if (!isSuccess(body)) return finish(body.message || '充入失败');
        finish('');
        this.loadBalance();
      },
      message => {
        finish(message);
        this.loadBalance();
      },
    );
  };
}

export const WineCouponModal = connector(WineCashSheet);

const placeholder = (text: string, error: string) => ({
  placeholder: error || text,
  placeholderTextColor: error ? ColorInfo.bgred : ColorInfo.gray80,
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10, paddingBottom: 10 + screen.bottomInset },
  amountRow: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.grayEF,
  },
  label: { fontSize: 14, color: ColorInfo.black3 },
  amount: { flex: 1, minWidth: 0, height: 40, fontSize: 14 },
  red: { color: ColorInfo.bgred },
  balance: { fontSize: 13, color: ColorInfo.gray80 },
  hint: { marginTop: 30 },
  codeRow: { paddingHorizontal: 0 },
  confirm: { width: '100%', height: 50, aspectRatio: undefined, marginTop: 40 },
  confirmText: { fontSize: 16 },
});
