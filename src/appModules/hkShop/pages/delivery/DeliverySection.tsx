import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { keyboard } from '@/platform/keyboard';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { TickMark } from '../../components/Tick';
import { isNumStr, LoadDataStateCode, SelfGetAddressName } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import type { HKAddressModel } from '../../store/address/types';
import { type Delivery, type DeliveryType, needsAddress, selectDeliveryData } from './deliveryRules';
import { Arrow, Field, formStyles, Stripe } from './formParts';

const labels = { st: '寄存服务', sm: '上门配送', zt: '自提', sf: '顺丰配送' };

interface Props {
  types: DeliveryType[];
  delivery: Delivery;
  onChange: (change: Partial<Delivery>) => void;
  /** The label of the contact person. */
  collectorTitle: string;
  hkNavigation: HKNavigation;
  onOpenNotes: () => void;
  onReloadRules: () => void;
  /** Further rows of the chosen type. */
  children?: ReactNode;
}

export const DeliverySection = ({ types, delivery, onChange, hkNavigation, ...props }: Props) => {
  const { ResultData: rules, loadDataStateCode } = useAppSelector(
    state => state.hkRootStore.deliveryRulesStore,
  );
  const hasAddresses = useAppSelector(state => selectDeliveryData(state).hasAddresses);
  const { deliveryType, selectedAddress, fullName, mobile } = delivery;
  const person = deliveryType === 'st' ? '寄存人' : props.collectorTitle;

  const onPressDeliveryNotes = () => {
    if (rules?.psxz && rules.bz) props.onOpenNotes();
    else if (loadDataStateCode !== LoadDataStateCode.LoadingData) props.onReloadRules();
  };
  const toAddressPage = () => {
    keyboard.dismiss();
    hkNavigation.navigate('AddressManageList', {
      callBack: address => onChange({ selectedAddress: address }),
    });
  };

  return (
    <View style={styles.section}>
      <View style={styles.tabs}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
          {types.map(type => (
            <TextButton
              key={type}
              text={labels[type]}
              role="tab"
              aria-selected={type === deliveryType}
              containerStyle={[styles.tab, type === deliveryType && styles.currentTab]}
              style={[formStyles.text, type === deliveryType && formStyles.red]}
              onPress={() => onChange({ deliveryType: type })}
            />
          ))}
        </ScrollView>
        <Button style={styles.notes} guard="hk" onPress={onPressDeliveryNotes}>
          <Text style={formStyles.small}>配送须知</Text>
          <Arrow />
        </Button>
      </View>
      {deliveryType === 'zt' && <PickUpPoint />}
      {needsAddress(deliveryType) ? (
        <AddressRow address={selectedAddress} hasLoaded={hasAddresses} onPress={toAddressPage} />
      ) : (
        <>
          <Field
            title={`${person}：`}
            placeholder={`请输入${person}`}
            value={fullName}
            onChangeText={text => onChange({ fullName: text })}
          />
          <Field
            title="手机号："
            placeholder="请输入手机号"
            keyboardType="number-pad"
            value={mobile}
            onChangeText={text => isNumStr(text) && onChange({ mobile: text })}
          />
        </>
      )}
      {props.children}
      <Stripe />
    </View>
  );
};

const PickUpPoint = () => (
  <>
    <View style={formStyles.row}>
      <TickMark isChecked />
      <Text style={formStyles.text}>到仓库自取</Text>
    </View>
    <View style={formStyles.row}>
      <TickMark isChecked />
      <Text style={[formStyles.text, styles.address]} selectable>
        自行提货地址：{SelfGetAddressName.pickUpPoint}
      </Text>
    </View>
  </>
);

interface AddressRowProps {
  address?: HKAddressModel;
  hasLoaded: boolean;
  onPress: () => void;
}

const AddressRow = ({ address, hasLoaded, onPress }: AddressRowProps) => (
  <Button style={formStyles.row} guard="hk" onPress={onPress}>
    {address && <TickMark isChecked />}
    {address ? (
      <View style={styles.address}>
        <Text style={formStyles.text}>
          {address.accountName}
          {'\u2003'}
          <Text style={[formStyles.text, styles.bold]}>{address.mobilePhone}</Text>
        </Text>
        <Text style={formStyles.small}>{address.postalAddress}</Text>
      </View>
    ) : (
      <Text style={[formStyles.text, styles.address]}>
        {hasLoaded ? (
          <>
            无收货地址，去 <Text style={[formStyles.text, formStyles.red]}>新建香港收货地址</Text>
          </>
        ) : (
          '请选择收货地址'
        )}
      </Text>
    )}
    <Arrow />
  </Button>
);

const styles = StyleSheet.create({
  section: { backgroundColor: ColorInfo.white },
  tabs: { flexDirection: 'row', paddingLeft: 4 },
  tab: {
    height: 44,
    justifyContent: 'center',
    marginHorizontal: 8,
    borderBottomWidth: 2,
    borderBottomColor: ColorInfo.transparent,
  },
  currentTab: { borderBottomColor: ColorInfo.bgred },
  notes: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  address: { flex: 1, gap: 4, paddingVertical: 12 },
  bold: { fontWeight: 'bold' },
});
