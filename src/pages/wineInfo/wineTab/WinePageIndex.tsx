import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { ProductGridList } from '@/components/product/ProductGridList';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { RootNavigation } from '@/navigation/rootParams';
import { screen } from '@/platform/screen';
import type { PlusProductAds, WineRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ViewYearCheck, type VintageStrip } from '../vintage/ViewYearCheck';
import { WinePicture } from '../WinePicture';
import { type RatingsProps, ViewWinePrize, ViewWineScore } from './ratings';
import { Section } from './Section';
import { ViewPriceShow } from './ViewPriceShow';
import { infoRows } from './wineTexts';

interface Props extends RatingsProps {
  /** Given when the vintage's info has failed to load. */
  onRetry?: () => void;
  dataBase: Partial<WineRecord>;
  strip: VintageStrip;
  promotions: PlusProductAds['ResultData'];
  navigation: RootNavigation;
  onOpenMall(): void;
  topRemmendAdvertOnClick: ComponentProps<typeof AdvertsSwiper>['customNavigate'];
}

/** The wine and its chosen vintage. */
export const WinePageIndex = ({ dataBase, strip, info, promotions, onShowInfo, ...props }: Props) => {
  const { width } = useWindowDimensions();
  const rows = infoRows(dataBase, strip.checkedYear, info);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <WinePicture uri={info.winelogo || dataBase.WineLogo} style={styles.picture} />
        <Text style={styles.name}>{dataBase.ChineseName}</Text>
        <Text style={styles.foreignName}>{dataBase.ForeignName}</Text>
      </View>
      <ViewYearCheck {...strip} />
      <ViewPriceShow info={info} onRetry={props.onRetry} onOpenMall={props.onOpenMall} />
      {!!promotions?.adverts && (
        <Section>
          <AdvertsSwiper
            data={promotions.adverts}
            imageHeightRatio={0.471}
            customNavigate={props.topRemmendAdvertOnClick}
          />
        </Section>
      )}
      {rows.length > 0 && (
        <Section>
          {rows.map(({ title, icon, content }, index) => (
            <View key={title} style={[styles.row, index > 0 && styles.separated]}>
              <Iconfont name={icon} size={17} color={CommonStyle.black9} />
              <Text style={styles.rowTitle}>{title}</Text>
              <Text numberOfLines={1} style={styles.rowContent}>
                {content}
              </Text>
            </View>
          ))}
        </Section>
      )}
      {!!dataBase.Summary && (
        <Section title="酒款综述">
          <Text style={styles.summary}>{dataBase.Summary}</Text>
        </Section>
      )}
      <ViewWineScore info={info} onShowInfo={onShowInfo} />
      <ViewWinePrize info={info} onShowInfo={onShowInfo} />
      {!!promotions?.recommentProducts?.length && (
        <Section title="为您推荐">
          <ProductGridList
            data={promotions.recommentProducts}
            numColumns={1}
            productWidth={width}
            productsStyle={styles.products}
            separatorHeight={1}
            customnNavigation={props.navigation}
          />
        </Section>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: screen.bottomInset },
  head: { alignItems: 'center', padding: 15, backgroundColor: CommonStyle.white },
  picture: { width: 240, height: 240 },
  name: { marginTop: 12, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: CommonStyle.black3 },
  foreignName: { marginTop: 4, fontSize: 13, textAlign: 'center', color: CommonStyle.black6 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 10 },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: CommonStyle.lineColor },
  rowTitle: { fontSize: 14, color: CommonStyle.black3 },
  rowContent: { flex: 1, fontSize: 14, textAlign: 'right', color: CommonStyle.black6 },
  summary: {
    paddingHorizontal: 10,
    paddingBottom: 12,
    fontSize: 14,
    lineHeight: 22,
    color: CommonStyle.black6,
  },
  products: { marginLeft: 0 },
});
