import { Image, ScrollView, StyleSheet } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { storage } from '@/platform/storage';
import { CabinetPage, GoldButton } from '../../components/cabinetComponents';
import { Colors } from '../../constants/CabinetColors';
import scanTip from '../../images/scanTip.png';
import type { CabinetPageProps } from '../../params';
import { SCAN_TIP_KEY } from './scanTipKey';

interface State {
  isPrompt: string | null;
}

/** Shows where the barcode lies on a smart label. */
export default class ScanTipPage extends AndroidBackComponent<CabinetPageProps<'ScanTipPage'>, State> {
  override state: State = { isPrompt: 'true' };

  override render() {
    const isTicked = this.state.isPrompt === 'false';
    return (
      <CabinetPage title="扫描智能标签条码">
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.hint}>请按下面图示扫描智能标签上的条码</Text>
          <Image source={scanTip} style={styles.picture} />
          <GoldButton text="知道了" guard="main" style={styles.button} onPress={this.openScanner} />
          <Button
            role="checkbox"
            aria-checked={isTicked}
            style={styles.tick}
            onPress={() => this.setState({ isPrompt: String(isTicked) })}
          >
            <Iconfont
              name={isTicked ? 'icon-ok' : 'icon-no-select'}
              size={18}
              color={isTicked ? Colors.gold : Colors.whiteCCC}
            />
            <Text style={styles.tickText}>下次不再提示</Text>
          </Button>
        </ScrollView>
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    storage.getItem(SCAN_TIP_KEY).then(
      this.whileMounted(isPrompt => this.setState({ isPrompt })),
      () => {},
    );
  }

  private openScanner = async () => {
    // A choice that can't be stored only brings the tip back.
    await storage.setItem(SCAN_TIP_KEY, String(this.state.isPrompt)).catch(() => {});
    if (this.mounted) this.props.navigation.replace('AddWineScanPage');
  };
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 40 },
  hint: { fontSize: 15, color: Colors.whiteD1 },
  picture: { width: 280, height: 280, marginTop: 30, marginBottom: 40 },
  button: { width: 280 },
  tick: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 18 },
  tickText: { fontSize: 14, color: Colors.whiteCCC },
});
