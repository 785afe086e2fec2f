import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text, TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { CommonStyle } from '@/theme/CommonStyle';
import { Html, texts } from '../parts';
import { Amount, PriceTitleView } from '../price/priceParts';
import type { PriceRow } from '../price/priceRows';

export const PriceHeader = ({ picture, rows }: { picture?: string; rows: PriceRow[] }) => (
  <View style={styles.header}>
    {!!picture && (
      <Picture source={picture.replace(',l_450', ',l_100')} fit="contain" style={styles.picture} />
    )}
    <View style={styles.prices}>
      {rows.map(({ kind, title, amount, line, note }) => (
        <View key={kind}>
          <View style={styles.priceLine}>
            <PriceTitleView title={title} />
            <Amount runs={amount} />
          </View>
          {!!line && <Text style={texts.value}>{line}</Text>}
          <Html html={note?.content} />
        </View>
      ))}
    </View>
  </View>
);

export const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.fieldLabel}>{label} : </Text>
    {children}
  </View>
);

interface StepperProps {
  value: string;
  stock?: string;
  onChange(text: string): void;
  onBlur(): void;
  onMinus(): void;
  onAdd(): void;
}

export const QuantityStepper = ({ value, stock, onChange, onBlur, onMinus, onAdd }: StepperProps) => (
  <>
    <View style={styles.stepper}>
      <TextButton
        text="-"
        label="减少"
        style={styles.keyText}
        containerStyle={styles.key}
        onPress={onMinus}
      />
      <TextInput
        aria-label="购买数量"
        style={styles.quantity}
        value={value}
        keyboardType="number-pad"
        returnKeyType="done"
        underlineColorAndroid="transparent"
        onChangeText={onChange}
        onBlur={onBlur}
      />
      <TextButton text="+" label="增加" style={styles.keyText} containerStyle={styles.key} onPress={onAdd} />
    </View>
    {!!stock && <Text style={[texts.label, styles.stock]}>{stock}</Text>}
  </>
);

interface MethodsProps {
  title?: string;
  methods: { text: string }[];
  chosen: number;
  onChoose(index: number): void;
}

export const PlusBuyMethods = ({ title, methods, chosen, onChoose }: MethodsProps) => (
  <>
    <View style={styles.methodsTitle}>
      <Html html={title} style={styles.methodsTitleText} />
    </View>
    {methods.map(({ text }, index) => {
      const isChosen = index === chosen;
      return (
        <Button
          key={index}
          role="radio"
          aria-checked={isChosen}
          guard="main"
          style={[styles.method, isChosen && styles.chosenMethod]}
          onPress={() => onChoose(index)}
        >
          <Iconfont
            name={isChosen ? 'icon-selected' : 'icon-no-select'}
            size={18}
            color={isChosen ? CommonStyle.bgred : CommonStyle.graybbb}
          />
          <Text numberOfLines={2} style={[styles.methodText, isChosen && texts.red]}>
            {text}
          </Text>
        </Button>
      );
    })}
  </>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 15,
    marginBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
  },
  picture: { width: 100, height: 100 },
  prices: { flex: 1, paddingRight: 24, justifyContent: 'center' },
  priceLine: { flexDirection: 'row' },
  field: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  fieldLabel: { minWidth: 76, fontSize: 14 },
  stepper: {
    height: 32,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: CommonStyle.grayddd,
  },
  key: { width: 34, alignItems: 'center', justifyContent: 'center' },
  keyText: { fontSize: 18, color: CommonStyle.black6 },
  quantity: {
    width: 60,
    fontSize: 14,
    textAlign: 'center',
    color: CommonStyle.black3,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: CommonStyle.grayddd,
  },
  stock: { flex: 1, marginLeft: 12 },
  methodsTitle: { height: 45, paddingRight: 30, justifyContent: 'center' },
  methodsTitleText: { fontSize: 15 },
  method: {
    height: 43,
    marginTop: 10,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: CommonStyle.grayddd,
  },
  chosenMethod: { borderColor: CommonStyle.bgred },
  methodText: { flex: 1, fontSize: 14 },
});
