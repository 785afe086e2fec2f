import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import minus from '@/img/buynum_03.png';
import plus from '@/img/buynum_05.png';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { oneLess, oneMore, type PurchaseCount, typedCount, withinBounds } from './purchaseCount';

interface Props {
  /** The chosen quantity is written into this record, where the page reads it. */
  item: ProductItemModel;
  toastShowMsg?: (text: string) => void;
  inputNumValueChangeFn?: () => void;
  /** Replaces the lone plus button while the quantity is 0. */
  addText?: string;
}

export const PurchaseStepper = ({ item, toastShowMsg, inputNumValueChangeFn, addText }: Props) => {
  const [, redraw] = useState({});

  const choose = ({ count, notice }: PurchaseCount) => {
    if (notice) toastShowMsg?.(notice);
    Object.assign(item, { inputNumValue: count, inputIsEmpty: false });
    redraw({});
    inputNumValueChangeFn?.();
  };
  const add = () => {
    const next = oneMore(item);
    if (next.notice) toastShowMsg?.(next.notice);
    else choose(next);
  };
  const type = (text: string) => {
    const count = typedCount(text);
    if (count !== undefined) return choose({ count });
    item.inputIsEmpty = true;
    redraw({});
  };

  const isChosen = Number(item.inputNumValue) > 0;
  if (addText && !isChosen)
    return <TextButton text={addText} style={styles.addText} containerStyle={styles.add} onPress={add} />;
  return (
    <View style={styles.row}>
      {isChosen ? <Step sign={minus} label="减少" onPress={() => choose(oneLess(item))} /> : null}
      {isChosen ? (
        <TextInput
          style={styles.field}
          value={item.inputIsEmpty ? '' : String(item.inputNumValue)}
          onChangeText={type}
          onBlur={() => choose(withinBounds(item))}
          keyboardType="number-pad"
          returnKeyType="done"
          underlineColorAndroid="transparent"
          accessibilityLabel="数量"
        />
      ) : null}
      <Step sign={plus} label="增加" isFilled onPress={add} />
    </View>
  );
};

interface StepProps {
  sign: ImageSourcePropType;
  label: string;
  isFilled?: boolean;
  onPress: () => void;
}

const Step = ({ sign, label, isFilled, onPress }: StepProps) => (
  <Button label={label} hitSlop={6} onPress={onPress} style={[styles.step, isFilled && styles.filled]}>
    <Image source={sign} style={styles.sign} />
  </Button>
);

const styles = StyleSheet.create({
  // A fixed width, so that the price beside it never moves.
  row: { width: 70, height: 22, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  step: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: CommonStyle.bgred,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.white,
  },
  filled: { backgroundColor: CommonStyle.bgred },
  add: {
    height: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: CommonStyle.deepBlue_old,
  },
  addText: { fontSize: 13, color: CommonStyle.white },
  sign: { width: 10, height: 10 },
  // Android would add a padding that leaves room for two digits.
  field: { width: 26, height: 20, paddingHorizontal: 0, fontSize: 14, textAlign: 'center' },
});
