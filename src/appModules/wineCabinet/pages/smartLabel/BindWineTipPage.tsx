import { ScrollView, StyleSheet } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CabinetPage } from '../../components/CabinetPage';
import { CameraButton } from '../../components/CameraButton';
import { GoldButton } from '../../components/GoldButton';
import { SamplePhoto } from '../../components/SamplePhoto';
import { Colors } from '../../constants/CabinetColors';
import { BindType } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import sampleLabel from '../../images/sampleLabelTall.jpg';
import type { CabinetPageProps } from '../../params';

/** The three ways to find the wine for a smart label. */
export default class BindWineTipPage extends AndroidBackComponent<CabinetPageProps<'BindWineTipPage'>> {
  override render() {
    return (
      <CabinetPage title="智能填充酒款资料">
        <ScrollView contentContainerStyle={styles.content}>
          <Method lead="方法一：" text="使用历史绑定记录" />
          <GoldButton text="查看历史绑定记录" guard="main" onPress={() => this.open('HistoryBindRecord')} />
          <Method lead="方法二：" text="文字快速检索" />
          <Button guard="main" style={styles.search} onPress={() => this.open('SearchWine')}>
            <Iconfont name="icon-search" size={17} color={Colors.gray888} />
            <Text style={styles.searchText}>快速检索酒款</Text>
          </Button>
          <Method lead="方法三：" text="拍照查酒" />
          <CameraButton text="拍摄酒款正标" onPress={() => this.open('TakingPhotoForDiscern')} />
          <Text style={styles.caption}>拍摄酒款正标示意图</Text>
          <SamplePhoto source={sampleLabel} widthShare={0.5} ratio={1 / 2.02} />
        </ScrollView>
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    const { navigation, params, screenProps } = this.props;
    const stopListening = this.listen(EventNames.wc_WineBindFinish, exit => {
      if (!exit?.continueBind && !exit?.isBack) return;
      stopListening();
      if (exit.continueBind)
        navigation.replace('AddWineScanPage', { isHomeNavigation: params.isHomeNavigation });
      // Not `onBack`: were this page closed already, that would leave the cabinet app.
      else (params.isHomeNavigation ? screenProps.homeNavigation : navigation).goBack();
    });
  }

  private open(route: 'HistoryBindRecord' | 'SearchWine' | 'TakingPhotoForDiscern') {
    const { navigation, params } = this.props;
    navigation.navigate(route, {
      rfId: params.rfId ?? null,
      bindType: BindType.BARCODE,
      transitionSpec: { duration: 0 },
    });
  }
}

const Method = ({ lead, text }: { lead: string; text: string }) => (
  <Text style={styles.method}>
    <Text style={styles.lead}>{lead}</Text>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20, gap: 12 },
  method: { marginTop: 14, fontSize: 15, color: Colors.whiteD1 },
  lead: { fontWeight: 'bold', color: Colors.white },
  search: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 5,
    backgroundColor: Colors.black25,
  },
  searchText: { fontSize: 15, color: Colors.gray888 },
  caption: { marginTop: 6, fontSize: 13, color: Colors.gray888, textAlign: 'center' },
});
