import { ScrollView, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { HomeBarModel } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HomeTaps } from './HomeTaps';
import { useHomeStore } from './homeStores';

/** The subjects that the shop's editors put forward, and the way to choose a wine by its qualities. */
export const TopicBar = ({ taps }: { taps: HomeTaps }) => {
  const homeBars = useHomeStore(({ mainPageStore }) => mainPageStore.mainContentList.homeBars);
  if (!homeBars?.length) return null;
  return (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bars}>
        {homeBars.map((bar, index) => (
          <Bar key={index} bar={bar} index={index} taps={taps} />
        ))}
      </ScrollView>
      <TouchableOpacity
        style={styles.sort}
        accessibilityRole="button"
        accessibilityLabel="选酒"
        onPress={() => taps.customNavigate('WineSelection', { productType: 0 }, { traceRoute: 'AppHome//' })}
      >
        <Iconfont name="icon-sort" size={21} color={CommonStyle.white} />
      </TouchableOpacity>
    </View>
  );
};

const Bar = ({ bar, index, taps }: { bar: HomeBarModel; index: number; taps: HomeTaps }) => {
  const { Name, Ico, AspectRatio, fontWeight, PageTitle, LinkUrl, ShowNavBar } = bar;
  const open = () =>
    taps.customNavigate(
      'WebViewPage',
      { url: LinkUrl, title: PageTitle, showNavBar: ShowNavBar },
      { traceRoute: `mainContentView/homeBars${index}/`, remark: `点击${PageTitle}`, location: index },
    );
  return (
    <TouchableOpacity
      style={styles.bar}
      accessibilityRole="button"
      accessibilityLabel={Name}
      disabled={ExtraUtil.isNullStr(LinkUrl)}
      onPress={open}
    >
      {Ico && ExtraUtil.isHttpStartUrl(Ico) ? (
        <Picture
          source={Ico}
          fit="contain"
          placeholderColor="transparent"
          style={{ height: 34, aspectRatio: AspectRatio || 1.6 }}
        />
      ) : (
        // A server may name any weight.
        <Text style={[styles.name, { fontWeight: (fontWeight as TextStyle['fontWeight']) || 'normal' }]}>
          {Name}
        </Text>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { height: 38, flexDirection: 'row', backgroundColor: CommonStyle.bgred },
  bars: { flex: 1 },
  bar: { height: 38, paddingLeft: 10, paddingRight: 6, alignItems: 'center', justifyContent: 'center' },
  name: { color: CommonStyle.white, fontSize: 14, lineHeight: 34 },
  sort: {
    width: 42,
    height: 38,
    marginLeft: 6,
    marginRight: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
