import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import {
  AndroidBackComponent,
  ColorInfo,
  HKPage,
  requstFailToastString,
  WineTabBar,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { getVipInfoStart } from '../../store/config/actions';
import type { HKVipLevel } from '../../store/config/types';
import { filled } from '../../store/kit/replies';
import { selectHKLoginSubject } from '../../utils/hkLogin';
import { RankCard } from './RankCard';
import { rankIndexOf, runsOf } from './rankRules';

const mapState = (state: RootState) => ({
  loginSubject: selectHKLoginSubject(state),
  vipInfo: state.hkRootStore.vipInfoStore.vipInfo,
});
const actions = { getVipInfoStart };
type Props = HKPageProps<'VipRankPage'> & ReturnType<typeof mapState> & typeof actions;

class VipRankPage extends AndroidBackComponent<Props> {
  override render() {
    const { params, navigation, loginSubject, vipInfo } = this.props;
    const account = params.loginSubject?.account ?? loginSubject.account;
    if (!account)
      return (
        <HKPage
          title="我的等级"
          loginNavigation={navigation}
          status="empty"
          emptyText={requstFailToastString.noLogin}
        />
      );
    const levels = filled(vipInfo?.vipLevels);
    return (
      <HKPage title="我的等级">
        <RankCard account={account} />
        {levels && (
          <TabView
            key={levels.length}
            initialPage={Math.min(Math.max(rankIndexOf(account), 1), levels.length) - 1}
            renderTabBar={bar => <WineTabBar {...bar} />}
          >
            {levels.map((level, index) => (
              <TabPage key={index} tabLabel={level?.name ?? ''} style={styles.tab}>
                <Level {...level} remarks={vipInfo?.remarks} />
              </TabPage>
            ))}
          </TabView>
        )}
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.getVipInfoStart();
    this.listen(DeviceEvents.serverDataDiscarded, () => this.props.getVipInfoStart());
  }
}

export default connect(mapState, actions)(VipRankPage);

const Level = ({ name, requirements, benefits, remarks }: HKVipLevel & { remarks?: string[] | null }) => (
  <ScrollView contentContainerStyle={styles.level}>
    {filled(requirements) && <Section title={name && `${name}条件`} texts={requirements} />}
    {filled(benefits) && <Section title={name && `${name}权益`} texts={benefits} />}
    <View style={styles.line} />
    <Section title="注：" texts={remarks} />
  </ScrollView>
);

const Section = ({ title, texts }: { title?: string | null; texts?: string[] | null }) => (
  <View style={styles.section}>
    {!!title && <Text style={styles.title}>{title}</Text>}
    {filled(texts)?.map((text, line) => (
      <Text key={line} style={[styles.text, styles.item]}>
        {runsOf(text).map((run, index) => (
          <Text key={index} style={[styles.text, run.isBold && styles.bold]}>
            {run.text}
          </Text>
        ))}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tab: { backgroundColor: ColorInfo.white },
  level: { padding: 18, gap: 18 },
  section: { gap: 6 },
  title: { fontSize: 15, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 20, color: ColorInfo.gray6 },
  item: { minHeight: 20 },
  bold: { fontWeight: 'bold', color: ColorInfo.black3 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: ColorInfo.grayE0 },
});
