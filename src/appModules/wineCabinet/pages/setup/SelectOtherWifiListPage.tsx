import { Image, StyleSheet } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { SelectionMark } from '../../components/SelectionMark';
import wifi1 from '../../images/wifi1.png';
import wifi2 from '../../images/wifi2.png';
import wifi3 from '../../images/wifi3.png';
import wifi4 from '../../images/wifi4.png';
import type { CabinetPageProps } from '../../params';
import { SetupFrame, setupStyles } from './SetupFrame';

const signalPictures = [wifi1, wifi2, wifi3, wifi4];

const networks = [
  { ssid: 'Home-5G', ssidLevel: 4 },
  { ssid: 'Home-2.4G', ssidLevel: 3 },
  { ssid: 'Cellar', ssidLevel: 2 },
  { ssid: 'Guest', ssidLevel: 1 },
];

/** A fixed list of networks. No page links to it. */
export default class SelectOtherWifiListPage extends AndroidBackComponent<
  CabinetPageProps<'SelectOtherWifiListPage'>,
  { selectedIndex: number }
> {
  override state = { selectedIndex: 0 };

  override render() {
    const { selectedIndex } = this.state;
    return (
      <SetupFrame title="其他无线网络" caption="使用其他无线网络">
        {networks.map(({ ssid, ssidLevel }, index) => (
          <Button
            key={ssid}
            role="radio"
            aria-checked={index === selectedIndex}
            style={setupStyles.row}
            onPress={() => this.select(index)}
          >
            <SelectionMark isSelected={index === selectedIndex} />
            <Text style={setupStyles.name}>{ssid}</Text>
            <Image source={signalPictures[ssidLevel - 1]} style={styles.signal} />
          </Button>
        ))}
      </SetupFrame>
    );
  }

  private select(selectedIndex: number) {
    const { callBackFn } = this.props.params;
    this.setState({ selectedIndex });
    if (!callBackFn) return;
    callBackFn(networks[selectedIndex]!);
    this.onBack();
  }
}

const styles = StyleSheet.create({ signal: { width: 20, height: 20 } });
