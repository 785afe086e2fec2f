import { ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { HomeBarModel } from '@/store/mainPage/records';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HomeNavigator } from './homeNavigator';

/** The featured topics, and the button for the wine filter. */
export const TopicBar = ({ nav }: { nav: HomeNavigator }) => {
  const homeBars = useAppSelector(({ mainPageStore }) => mainPageStore.mainContentList.homeBars);
  if (!homeBars?.length) return null;
  return (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bars}>
        {homeBars.map((bar, index) => (
          <Bar key={index} bar={bar} index={index} nav={nav} />
        ))}
      </ScrollView>
      <Button
        guard="main"
        style={styles.sort}
        label="选酒"
        onPress={() => nav.navigate('WineSelection', { productType: 0 }, { traceRoute: 'AppHome//' })}
      >
        <Iconfont name="icon-sort" size={21} color={CommonStyle.white} />
      </Button>
    </View>
  );
};

const Bar = ({ bar, index, nav }: { bar: HomeBarModel; index: number; nav: HomeNavigator }) => {
  const { Name, Ico, AspectRatio, fontWeight, PageTitle, LinkUrl, ShowNavBar } = bar;
  const open = () =>
    nav.navigate(
      'WebViewPage',
      { url: LinkUrl, title: PageTitle, showNavBar: ShowNavBar },
      { traceRoute: `mainContentView/homeBars${index}/`, remark: `点击${PageTitle}`, location: index },
    );
  return (
    <Button
      guard="main"
      style={styles.bar}
      label={Name}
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
    </Button>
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
