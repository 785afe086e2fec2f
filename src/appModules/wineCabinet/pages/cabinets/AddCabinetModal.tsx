import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BaseModel } from '@/appModules/cabinetShared/components/BaseModel';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import unchecked from '@/img/goux1.png';
import checked from '@/img/goux2.png';
import { screen } from '@/platform/screen';
import { Colors } from '../../constants/CabinetColors';

export const BLUETOOTH_BRAND = 3;

const brands = [
  { title: '岚柏智能酒柜', type: 1 },
  { title: '嘉沐智能酒柜', type: 2 },
  { title: '芮澜智慧酒柜', type: BLUETOOTH_BRAND },
] as const;

export type Brand = (typeof brands)[number];

/** The brand chooser that starts a binding. Its owner closes it. */
export class AddCabinetModal extends BaseModel<
  { sureBtnCallBack: (brand: Brand) => void },
  { selected: Brand }
> {
  override state: { selected: Brand } = { selected: brands[0] };
  private readonly box = createRef<ModalBoxHandle>();

  override render() {
    const { selected } = this.state;
    return (
      <ModalBox ref={this.box} position="bottom" style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>请选择酒柜型号</Text>
          <Button style={styles.close} label="关闭" onPress={() => this.close()}>
            <Iconfont name="icon-toclosed" size={16} color={Colors.gray9} />
          </Button>
        </View>
        <ScrollView>
          {brands.map(brand => (
            <Button
              key={brand.type}
              role="radio"
              aria-checked={brand === selected}
              style={styles.row}
              onPress={() => this.setState({ selected: brand })}
            >
              <Image source={brand === selected ? checked : unchecked} style={styles.check} />
              <Text style={styles.brand}>{brand.title}</Text>
            </Button>
          ))}
        </ScrollView>
        <LoadingButton
          text="确定"
          guard="main"
          style={styles.confirm}
          textStyle={styles.confirmText}
          onPress={() => this.props.sureBtnCallBack(selected)}
        />
      </ModalBox>
    );
  }

  open() {
    this.box.current?.open();
  }

  close() {
    this.box.current?.close();
  }
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.grayE6 };

const styles = StyleSheet.create({
  sheet: { height: DeviceInfo.WINDOW_HEIGHT / 2 + screen.bottomInset, paddingBottom: screen.bottomInset },
  header: { height: 50, alignItems: 'center', justifyContent: 'center', ...line },
  title: { fontSize: 16 },
  close: {
    position: 'absolute',
    right: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { height: 54, flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 15, ...line },
  check: { width: 20, height: 20 },
  brand: { fontSize: 15 },
  confirm: { width: 'auto', aspectRatio: 'auto', height: 44, margin: 15 },
  confirmText: { fontSize: 16 },
});
