import { ScrollView, StyleSheet } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { SamplePhoto } from '../../components/SamplePhoto';
import { SelectionMark } from '../../components/SelectionMark';
import { Colors } from '../../constants/CabinetColors';
import { BindType } from '../../constants/enums';
import sampleLabel from '../../images/sampleLabelTall.jpg';
import type { CabinetPageProps } from '../../params';
import { photoHint } from './photoHint';

/** Shows how to photograph a label, before the camera opens. */
export default class TakingPhotoForDiscernTipPage extends AndroidBackComponent<
  CabinetPageProps<'TakingPhotoForDiscernTipPage'>,
  { isPrompt: boolean }
> {
  override state = { isPrompt: true };

  override render() {
    const { isPrompt } = this.state;
    return (
      <CabinetPage title="拍摄酒款正标存酒">
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.heading}>请按以下示意图拍摄酒款正标</Text>
          <SamplePhoto source={sampleLabel} widthShare={0.38} ratio={0.5} />
          <GoldButton text="知道了" style={styles.confirm} onPress={this.getIt} />
          <Button
            role="checkbox"
            aria-checked={!isPrompt}
            style={styles.tick}
            onPress={() => this.setState({ isPrompt: !isPrompt })}
          >
            <SelectionMark isSelected={!isPrompt} />
            <Text style={styles.tickText}>下次不再提示</Text>
          </Button>
        </ScrollView>
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    photoHint.isWanted().then(isPrompt => this.setState({ isPrompt }));
  }

  private getIt = () => {
    photoHint.setWanted(this.state.isPrompt);
    this.props.navigation.replace('TakingPhotoForDiscern', {
      bindType: BindType.TAKEPHOTO,
      transitionSpec: { duration: 0 },
    });
  };
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  heading: { marginVertical: 30, fontSize: 16, color: Colors.whiteD1, textAlign: 'center' },
  confirm: { height: 45, marginTop: 50 },
  tick: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  tickText: { fontSize: 14, color: Colors.gray888 },
});
