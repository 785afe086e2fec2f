import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import type { HKCodeProduct } from '../../store/invitationCode/types';
import { roundToCents } from '../../utils/roundToCents';
import { WinePicture } from '../product/WinePicture';
import { SheetHeader } from '../SheetHeader';

interface State {
  code: string;
  wineList: readonly HKCodeProduct[];
  buyWine?: (wine: HKCodeProduct, code: string) => void;
}

/** The wines that an invitation code buys. */
export class InvitationCodeWineShowModal extends Component<object, State> {
  override state: State = { code: '', wineList: [] };
  private readonly box = createRef<ModalBoxHandle>();

  open = (wineList: State['wineList'], code: string, buyWine: State['buyWine']) =>
    this.setState({ wineList, code, buyWine }, () => this.box.current?.open());

  close = (afterClose?: () => void) => {
    this.box.current?.close();
    afterClose?.();
  };

  override render() {
    const { code, wineList, buyWine } = this.state;
    return (
      <ModalBox ref={this.box} duration={0} backdropPressToClose={false} style={styles.box}>
        <SheetHeader title={`邀请码：${code}`} titleStyle={styles.title} onClose={this.close} />
        <ScrollView showsVerticalScrollIndicator={false}>
          {wineList.map((wine, index) => (
            <View key={`${wine.id}-${index}`} style={styles.row}>
              <WinePicture uri={wine.picUrl?.[0]} size={60} />
              <View style={styles.texts}>
                <Text style={styles.name} numberOfLines={1}>
                  {wine.name}
                </Text>
                {typeof wine.price === 'number' && (
                  <Text style={styles.caption}>
                    使用邀请码价：
                    <Text style={[styles.caption, styles.price]}>HK$ {roundToCents(wine.price)}</Text>
                  </Text>
                )}
              </View>
              <TextButton
                text="购买"
                guard="hk"
                containerStyle={styles.buy}
                style={styles.buyText}
                onPress={() => buyWine?.(wine, code)}
              />
            </View>
          ))}
        </ScrollView>
      </ModalBox>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    width: '83%',
    maxHeight: 300,
    paddingBottom: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ColorInfo.white,
  },
  title: { fontSize: 18 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 10,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 14, color: ColorInfo.black3 },
  caption: { fontSize: 12, color: ColorInfo.gray6 },
  price: { color: ColorInfo.bgred },
  buy: {
    width: 60,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: ColorInfo.bgred,
  },
  buyText: { fontSize: 13, color: ColorInfo.white },
});
