import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { keepFocus } from '@/components/ui/keepFocus';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { Toast, type ToastHandle } from '@/components/ui/Toast';
import { ColorInfo } from '@/theme/hkColors';
import {
  type QuantitySource,
  type QuantityValidation,
  quantityNotice,
  validateQuantity,
} from '../../utils/QuantityInputService';
import { QuantityInput } from './QuantityInput';

interface Props {
  closeByTouchMask?: boolean;
  /** The quantity is always one that can be bought. */
  onConfirm?: (quantity: number, index: number) => void;
  onCancel?: () => void;
}

interface State {
  source: QuantitySource;
  index: number;
}

/** Changes the quantity of a cart line, on a copy of it. */
export class QuantityDialog extends Component<Props, State> {
  override state: State = { source: {}, index: -1 };
  private readonly box = createRef<ModalBoxHandle>();
  private readonly toast = createRef<ToastHandle>();
  /** Runs after closing. The backdrop and the back button leave it unset, which cancels. */
  private afterClose?: () => void;

  open = (source: QuantitySource, index: number, callback?: () => void) => {
    this.setState({ source, index }, callback);
    this.box.current?.open();
  };

  close = (callback = () => {}) => {
    this.afterClose = callback;
    this.box.current?.close();
    this.afterClose = undefined;
  };

  override render() {
    return (
      <ModalBox
        ref={this.box}
        duration={0}
        coverScreen
        avoidKeyboard
        backdropPressToClose={this.props.closeByTouchMask}
        style={styles.box}
        onClosed={() => (this.afterClose ?? this.props.onCancel)?.()}
      >
        <SystemBar content="light-content" />
        <Text style={styles.title}>修改购买数量</Text>
        <QuantityInput
          source={this.state.source}
          width={180}
          height={45}
          style={styles.input}
          textStyle={styles.number}
          buttonTextStyle={styles.sign}
          showToast={text => this.toast.current?.show(text)}
          onChangeQuantity={this.onQuantityUpdate}
          onChangeText={this.onQuantityUpdate}
          onBlur={this.accepts}
        />
        <View style={styles.buttons}>
          <TextButton
            text="取消"
            containerStyle={styles.button}
            style={styles.label}
            onPress={() => this.box.current?.close()}
          />
          <TextButton
            {...keepFocus}
            text="确定"
            containerStyle={[styles.button, styles.second]}
            style={[styles.label, styles.red]}
            onPress={this.confirm}
          />
        </View>
        <View style={styles.toast} pointerEvents="none">
          <Toast ref={this.toast} />
        </View>
      </ModalBox>
    );
  }

  private onQuantityUpdate = (inputQuantity: number | '') =>
    this.setState(({ source }) => ({ source: { ...source, inputQuantity } }));

  /** Whether the quantity can be bought. Otherwise it is corrected, and the customer reads why. */
  private accepts = (validation: QuantityValidation) => {
    const notice = quantityNotice(this.state.source, validation);
    if (!notice) return true;
    this.onQuantityUpdate(validation.validatedQuantity);
    this.toast.current?.show(notice);
    return false;
  };

  // The field may still have the focus, and then its text is unchecked.
  private confirm = () => {
    const { source, index } = this.state;
    const validation = validateQuantity(source);
    if (this.accepts(validation))
      this.close(() => this.props.onConfirm?.(validation.validatedQuantity, index));
  };
}

const styles = StyleSheet.create({
  box: { width: '80%', borderRadius: 10, backgroundColor: ColorInfo.white },
  title: { marginTop: 24, fontSize: 20, color: ColorInfo.black3, textAlign: 'center' },
  input: { alignSelf: 'center', marginVertical: 24 },
  number: { fontSize: 16 },
  sign: { fontSize: 22 },
  buttons: { height: 54, flexDirection: 'row', borderTopWidth: 1, borderTopColor: ColorInfo.grayE0 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  second: { borderLeftWidth: 1, borderLeftColor: ColorInfo.grayE0 },
  label: { fontSize: 18, color: ColorInfo.black3 },
  red: { color: ColorInfo.bgred },
  toast: { position: 'absolute', left: 0, right: 0, bottom: -70, height: 60 },
});
