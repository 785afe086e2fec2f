import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { OutlineButton } from '../../components/OutlineButton';
import { WinePicture } from '../../components/WinePicture';
import { WineLines } from '../../components/wineInput/WineLines';
import { Colors } from '../../constants/CabinetColors';
import { IntakeEndPage } from '../intake/IntakeEndPage';
import { intakeStyles } from '../intake/intakeStyles';

export default class BindFinish extends IntakeEndPage<'BindFinish'> {
  override render() {
    const wine = this.props.params.wine ?? {};
    return (
      <CabinetPage title="酒款绑定成功" onBack={() => this.onBack()}>
        <View style={intakeStyles.content}>
          <Text style={intakeStyles.text}>您刚才读取的智能标签已成功绑定为：</Text>
          <View style={styles.wine}>
            <WinePicture uri={wine.pictureUrl || wine.imagePath} style={styles.picture} />
            <View style={styles.lines}>
              <WineLines wine={wine} details={{ 年份: wine.year }} />
              <Text style={styles.advice}>您可以将该酒款放入酒柜中</Text>
            </View>
          </View>
          <View style={intakeStyles.buttons}>
            <OutlineButton text="结束绑定" style={intakeStyles.half} onPress={() => this.onBack()} />
            <GoldButton text="继续绑定" guard="main" style={intakeStyles.half} onPress={this.continueBind} />
          </View>
        </View>
      </CabinetPage>
    );
  }

  private continueBind = () => {
    this.props.navigation.goBack();
    this.end({ continueBind: true });
  };
}

const PICTURE = DeviceInfo.WINDOW_WIDTH / 4;

const styles = StyleSheet.create({
  wine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: Colors.black19,
  },
  picture: { width: PICTURE, height: PICTURE },
  lines: { flex: 1 },
  advice: { marginTop: 8, fontSize: 13, color: Colors.gold },
});
