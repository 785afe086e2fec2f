import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import { ContentConfirmDialog } from '../../components/ContentConfirmDialog';
import { Tick } from '../../components/Tick';
import type { DeliveryCheckResult, SelfGetDay } from '../../store/deposit/types';
import { showToast } from '../../utils/notices';
import { formStyles } from '../delivery/formParts';
import { type FeeChoice, feeChoices, feeMessage } from './collection';

interface ChoiceDialogProps {
  visible: boolean;
  title: string;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** A dialog that only its buttons close. */
const ChoiceDialog = ({ visible, title, onConfirm, onCancel, children }: ChoiceDialogProps) => {
  const dialog = useRef<ModalBoxHandle>(null);
  useEffect(() => dialog.current?.[visible ? 'open' : 'close'](), [visible]);
  return (
    <ContentConfirmDialog
      ref={dialog}
      title={title}
      isAutoClose={false}
      backdropPressToClose={false}
      backButtonClose={false}
      callbackConfirm={onConfirm}
      callbackCancel={onCancel}
    >
      <IgnoreBackButton />
      {children}
    </ContentConfirmDialog>
  );
};

interface FeeProps {
  /** The dialog is open while this is set. */
  fee?: DeliveryCheckResult;
  onConfirm: (choice: FeeChoice) => void;
  onCancel: () => void;
}

/** Asks how a storage fee is paid. It remembers the last choice. */
export const DeliverySubmitDialogModal = ({ fee, onConfirm, onCancel }: FeeProps) => {
  const [wanted, setWanted] = useState<FeeChoice>('Price');
  const choices = feeChoices(fee ?? {});
  const chosen = choices.includes(wanted) ? wanted : choices[0];
  const row = (choice: FeeChoice, text: string) => (
    <Tick
      role="radio"
      isChecked={choice === chosen}
      disabled={!choices.includes(choice)}
      onPress={() => setWanted(choice)}
    >
      <Text style={[formStyles.text, !choices.includes(choice) && styles.invalidText]}>{text}</Text>
    </Tick>
  );
  return (
    <ChoiceDialog
      visible={!!fee}
      title="免费储存已超期"
      onConfirm={() => chosen && onConfirm(chosen)}
      onCancel={onCancel}
    >
      <Text style={[formStyles.text, styles.message]}>{feeMessage(fee ?? {})}</Text>
      {row('Price', `${fee?.deliveryPrice ?? 0}元港币`)}
      {row('Point', `${fee?.deliveryPoint ?? 0}积分`)}
    </ChoiceDialog>
  );
};

interface TimeProps {
  visible: boolean;
  canSelfGetTimeList: SelfGetDay[];
  onConfirm: (time: string) => void;
  onCancel: () => void;
}

/** Asks for the day and hours of a self pick-up. It remembers the last choice. */
export const SelectSelfGetTimeDialogModal = ({
  canSelfGetTimeList: days,
  onConfirm,
  ...dialog
}: TimeProps) => {
  const [{ dateIndex, timeIndex }, setChoice] = useState({ dateIndex: -1, timeIndex: -1 });
  const day = days[dateIndex];
  const interval = day?.intervals?.[timeIndex];
  const confirm = () => {
    if (!day) showToast('请先选择自提日期');
    else if (!interval) showToast('请选择自提时间段');
    else onConfirm(`${day.dateStr}${interval.timeStr}`);
  };
  return (
    <ChoiceDialog {...dialog} title="请选择自提时间" onConfirm={confirm}>
      <View style={styles.columns}>
        <Column
          options={days.map(({ dateStr, valid }) => ({ text: dateStr, valid }))}
          chosen={dateIndex}
          refusal="抱歉！当前日期不可选"
          onChoose={index => index !== dateIndex && setChoice({ dateIndex: index, timeIndex: -1 })}
        />
        <View style={styles.divider} />
        {day ? (
          <Column
            options={(day.intervals ?? []).map(({ timeStr, valid }) => ({ text: timeStr, valid }))}
            chosen={timeIndex}
            refusal="抱歉！当前时间段不可选"
            onChoose={index => setChoice({ dateIndex, timeIndex: index })}
          />
        ) : (
          <Text style={[formStyles.fill, formStyles.small, styles.hint]}>请先选择日期</Text>
        )}
      </View>
    </ChoiceDialog>
  );
};

interface ColumnProps {
  options: { text: string; valid: boolean }[];
  chosen: number;
  refusal: string;
  onChoose: (index: number) => void;
}

const Column = ({ options, chosen, refusal, onChoose }: ColumnProps) => (
  <ScrollView style={formStyles.fill}>
    {options.map(({ text, valid }, index) => (
      <TextButton
        key={index}
        text={text}
        containerStyle={[styles.option, !valid && styles.invalid, index === chosen && styles.chosen]}
        style={[formStyles.small, !valid && styles.invalidText, index === chosen && formStyles.red]}
        onPress={() => (valid ? onChoose(index) : showToast(refusal))}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  message: { marginTop: 15, marginBottom: 5, lineHeight: 22 },
  columns: { height: 300, flexDirection: 'row', gap: 10, marginTop: 20 },
  divider: { width: 1, backgroundColor: ColorInfo.grayEF },
  option: {
    alignItems: 'center',
    marginBottom: 8,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.grayE0,
  },
  hint: { alignSelf: 'center', color: ColorInfo.gray9, textAlign: 'center' },
  chosen: { borderColor: ColorInfo.bgred },
  invalid: { backgroundColor: ColorInfo.bgf1 },
  invalidText: { color: ColorInfo.grayb },
});
