import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { EmptyState } from '@/components/screen/PageStates';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Chips, Html, INSET, texts } from '../parts';
import { SubTabs } from './tabParts';

/** Winery, region and grapes. */
export const WineryTab = ({ product }: { product: ProductDetailModel }) => {
  const { Chateau, Area, GrapeVarietys: grapes = [] } = product;
  const coverWidth = useWindowDimensions().width / 2;
  const [selectedGrapeVarietyIndex, _switchGrapeVariety] = useState(0);
  const grape = grapes[selectedGrapeVarietyIndex] ?? grapes[0];
  if ([Chateau, Area, grapes].every(ExtraUtil.isEmptyObj)) return <EmptyState text="暂无酒庄资料" />;

  return (
    <SubTabs>
      {Chateau && !ExtraUtil.isEmptyObj(Chateau) && (
        <Article tabLabel="酒庄详情">
          <Title name={Chateau.ChateauName} foreign={Chateau.ForeginName} />
          {!!Chateau.CoverImageUrl && (
            <Picture
              source={Chateau.CoverImageUrl}
              fit="contain"
              placeholderColor="transparent"
              style={[styles.cover, { width: coverWidth, height: coverWidth - 15 }]}
            />
          )}
          <Html html={Chateau.ChateauSummary} style={texts.prose} />
        </Article>
      )}
      {Area && !ExtraUtil.isEmptyObj(Area) && (
        <Article tabLabel="产区详情">
          <Title name={Area.chineseName} foreign={Area.ForeignName} />
          <InfoRow label="葡萄品种：" value={Area.grapeVariety} />
          <InfoRow label="气候：" value={Area.climate} isIndented />
          <InfoRow label="土壤：" value={Area.soil} isIndented />
          <Html html={Area.Content} style={[texts.prose, styles.afterInfoRows]} />
        </Article>
      )}
      {grape && (
        <Article tabLabel="品种详情">
          <Chips
            labels={grapes.map(({ ChineseName }) => ChineseName)}
            chosen={grapes.indexOf(grape)}
            guard="main"
            style={styles.chips}
            onPress={_switchGrapeVariety}
          />
          <Title name={grape.ChineseName} foreign={grape.ForeignName} />
          <Html html={grape.Content} style={texts.prose} />
        </Article>
      )}
    </SubTabs>
  );
};

const Article = ({ children }: { tabLabel: string; children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.article}>{children}</ScrollView>
);

const Title = ({ name, foreign }: { name?: string; foreign?: string }) => (
  <Text style={styles.title}>
    {name}
    {!!foreign && `(${foreign})`}
  </Text>
);

const InfoRow = ({ label, value, isIndented }: { label: string; value?: string; isIndented?: boolean }) =>
  !!value && (
    <Text style={[styles.infoRow, isIndented && styles.indented]}>
      <Text style={styles.infoLabel}>{label}</Text>
      {value}
    </Text>
  );

const styles = StyleSheet.create({
  article: { padding: INSET },
  title: { marginVertical: 10, fontSize: 15, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  cover: { alignSelf: 'center', marginBottom: 6 },
  infoRow: { fontSize: 12, lineHeight: 22 },
  infoLabel: { color: CommonStyle.black9 },
  indented: { marginLeft: 24 },
  afterInfoRows: { marginTop: 10 },
  chips: { marginVertical: 6, justifyContent: 'center' },
});
