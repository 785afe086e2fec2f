import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo, LoadDataStateCode } from '../../hkKitBarrel';
import * as actions from '../../store/verifyCode/actions';
import { FormRow, type FormRowProps } from '../form/formParts';

const countdowns = {
  codeByMobileStore: {
    tick: actions.requstCodeByMobileActionCountdownCreate,
    reset: actions.requstCodeByMobileActionResetCreate,
  },
  loginCodeByMobileStore: {
    tick: actions.requstLoginCodeByMobileActionCountdownCreate,
    reset: actions.requstLoginCodeByMobileActionResetCreate,
  },
};

interface Props extends FormRowProps {
  slice: keyof typeof countdowns;
  sendText: string;
  onSend: () => void;
}

/** The field for an SMS code, with the wait until another may be sent. The wait ends with the page. */
export const SmsCodeRow = ({ slice, sendText, onSend, ...input }: Props) => {
  const dispatch = useDispatch();
  const { loadDataStateCode, ResultData: seconds } = useAppSelector(state => state.hkRootStore[slice]);
  const { tick, reset } = countdowns[slice];
  const isSending = loadDataStateCode === LoadDataStateCode.LoadingData;
  const isWaiting = seconds > 0 && !isSending;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => dispatch(tick()), 1000);
    return () => clearInterval(timer);
  }, [isWaiting, dispatch, tick]);
  useEffect(() => () => void dispatch(reset()), [dispatch, reset]);

  return (
    <FormRow
      label="验证码"
      placeholder="请输入短信验证码"
      keyboardType="number-pad"
      returnKeyType="done"
      {...input}
    >
      <Button guard="hk" style={styles.send} disabled={seconds > 0} onPress={onSend}>
        {isSending ? (
          <ActivityIndicator color={ColorInfo.bgred} />
        ) : (
          <Text style={[styles.text, isWaiting && styles.waiting]}>
            {isWaiting ? `已发送 ${seconds}` : sendText}
          </Text>
        )}
      </Button>
    </FormRow>
  );
};

const styles = StyleSheet.create({
  send: {
    width: 105,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderLeftColor: ColorInfo.grayE6,
  },
  text: { fontSize: 14, color: ColorInfo.linkBlue },
  waiting: { color: ColorInfo.gray9 },
});
