import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '../../../hkKitBarrel';
import type { HKSaleProduct } from '../../../store/product/types';
import { sectionStyles } from './sectionParts';

/** Chateau, grapes and region. A choice that the current record lacks falls back to its first. */
export const HKProductChateauGrapeArea = ({ data }: { data: HKSaleProduct }) => {
  const { chateau, grapeShowVoList: grapes, areaShowVo: area } = data;
  const [checkedTap, setCheckedTap] = useState('酒庄');
  const [grapeIndex, setGrapeIndex] = useState(0);
  const tabs = [chateau && '酒庄', grapes?.length && '葡萄品种', area && '产区'].filter(
    tab => typeof tab === 'string',
  );
  if (!tabs.length) return null;
  const shown = tabs.includes(checkedTap) ? checkedTap : tabs[0];
  const grape = grapes?.[grapeIndex] ?? grapes?.[0];
  return (
    <View style={styles.section}>
      <View style={styles.tabs}>
        {tabs.map(tab => (
          <TextButton
            key={tab}
            text={tab}
            containerStyle={[styles.tab, tab === shown && styles.selectedTab]}
            style={[styles.tabText, tab === shown && styles.selectedTabText]}
            guard="hk"
            onPress={() => setCheckedTap(tab)}
          />
        ))}
      </View>
      {shown === '酒庄' && (
        <Article
          name={chateau?.name}
          nameEn={chateau?.nameEn}
          cover={chateau?.coverUrl}
          html={chateau?.summary}
        />
      )}
      {shown === '葡萄品种' && (
        <>
          <View style={styles.grapes}>
            {grapes?.map((each, index) => (
              <TextButton
                key={index}
                text={each.grapeName ?? ''}
                containerStyle={[styles.grape, each === grape && styles.selectedGrape]}
                style={[styles.grapeText, each === grape && sectionStyles.red]}
                guard="hk"
                onPress={() => setGrapeIndex(index)}
              />
            ))}
          </View>
          <Article name={grape?.grapeName} nameEn={grape?.grapeNameEn} html={grape?.grapeDesc} />
        </>
      )}
      {shown === '产区' && <Article name={area?.areaName} nameEn={area?.areaNameEn} html={area?.areaDesc} />}
    </View>
  );
};

const Article = ({
  name,
  nameEn,
  cover,
  html,
}: Partial<Record<'name' | 'nameEn' | 'cover' | 'html', string | null>>) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.article}>
      <Text style={styles.heading}>
        {name}
        {nameEn ? `(${nameEn})` : ''}
      </Text>
      {!!cover && (
        <Picture
          source={cover}
          fit="contain"
          style={[styles.cover, { width: width / 2, height: width / 2 - 15 }]}
        />
      )}
      <HtmlText
        html={(html ?? '').replaceAll(' !important', '!important')}
        width={width - 20}
        style={sectionStyles.prose}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 8, backgroundColor: ColorInfo.white },
  tabs: { height: 43, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: ColorInfo.grayEF },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: ColorInfo.grayEF,
  },
  selectedTab: { borderRightColor: ColorInfo.wathet, backgroundColor: ColorInfo.wathet },
  tabText: { fontSize: 14, color: ColorInfo.black3 },
  selectedTabText: { color: ColorInfo.white },
  grapes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    marginTop: 15,
    marginHorizontal: 10,
  },
  grape: { paddingHorizontal: 10, paddingVertical: 5, borderWidth: 1, borderColor: ColorInfo.grayE6 },
  selectedGrape: { borderColor: ColorInfo.bgred },
  grapeText: { fontSize: 13, color: CommonStyle.gray888 },
  article: { paddingHorizontal: 10, paddingVertical: 15, gap: 10 },
  heading: { fontSize: 18, color: ColorInfo.black3, textAlign: 'center' },
  cover: { alignSelf: 'center' },
});
