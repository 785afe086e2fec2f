import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Iconfont } from '@/components/ui/Iconfont';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { presentHkCouponStart } from '../../store/coupon/actions';
import type { HKCoupon } from '../../store/coupon/types';
import { isSuccess } from '../../store/kit/replies';
import { ContentConfirmDialog } from '../ContentConfirmDialog';
import { ClearableInput } from '../SingleInputRow';

export interface PresentCouponModalHandle {
  open(coupon: HKCoupon): void;
  close(): void;
}

interface Props {
  ref?: Ref<PresentCouponModalHandle>;
  onSuccess?: () => void;
}

/** Gives one of the customer's coupons to another user. */
export const PresentCouponModal = ({ ref, onSuccess }: Props) => {
  const dispatch = useDispatch();
  const dialog = useRef<ModalBoxHandle>(null);
  // A new object for each opening, so that a late response can't touch the next coupon's dialog.
  const opening = useRef<{ coupon: HKCoupon }>(undefined);
  const [username, setUsername] = useState('');
  const [errorText, setErrorText] = useState('');
  const [isSending, setIsSending] = useState(false);

  const close = () => dialog.current?.close();
  useImperativeHandle(ref, () => ({
    open(coupon) {
      opening.current = { coupon };
      dialog.current?.open();
    },
    close,
  }));

  const onChangeText = (text: string) => {
    setUsername(text);
    setErrorText('');
  };
  const onClosed = () => {
    opening.current = undefined;
    onChangeText('');
    setIsSending(false);
  };
  const send = () => {
    const own = opening.current;
    const couponId = own?.coupon?.linkId;
    if (!couponId) return setErrorText('代金券数据有误');
    if (isSending) return;
    if (!username) return setErrorText('请输入用户名');
    setIsSending(true);
    const fail = (message?: string) => {
      if (opening.current !== own) return;
      setIsSending(false);
      setErrorText(message || '转赠失败');
    };
    dispatch(
      presentHkCouponStart(
        { couponId, username },
        body => {
          if (!isSuccess(body)) return fail(body.message);
          if (opening.current === own) close();
          if (dialog.current) onSuccess?.();
        },
        fail,
      ),
    );
  };

  return (
    <ContentConfirmDialog
      ref={dialog}
      title="转赠给新注册的朋友"
      isAutoClose={false}
      callbackConfirm={send}
      callbackCancel={close}
      onClosed={onClosed}
    >
      <Text style={[styles.small, styles.note]}>
        注：请您的朋友下载澄醴阁App并完成注册后，再将优惠券转赠给朋友
      </Text>
      <ClearableInput
        style={styles.field}
        placeholder="请输入朋友的用户名"
        value={username}
        onChangeText={onChangeText}
      />
      {isSending && (
        <View style={styles.notice}>
          <ActivityIndicator color={ColorInfo.gray9} />
          <Text style={styles.small}>赠送中...</Text>
        </View>
      )}
      {!isSending && !!errorText && (
        <View style={styles.notice}>
          <Iconfont name="icon-prompt-full" size={14} color={ColorInfo.bgred} />
          <Text style={[styles.small, styles.error]}>{errorText}</Text>
        </View>
      )}
    </ContentConfirmDialog>
  );
};

const styles = StyleSheet.create({
  small: { fontSize: 13, lineHeight: 19, color: ColorInfo.gray6 },
  note: { marginVertical: 15 },
  field: { height: 45, borderWidth: 1, borderRadius: 5, borderColor: ColorInfo.grayD8 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 10 },
  error: { flex: 1, color: ColorInfo.bgred },
});
