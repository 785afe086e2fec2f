import { memo, useCallback, useLayoutEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import allCategories from '@/data/icon/all.png';
import { useAppSelector } from '@/store/selectors';
import { getTopicIconData } from '../../data/topicIcons';
import { ColorInfo, LoadDataStateCode, LoadDataStateCommontDom } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { homeTopicIconDataActionStartCreate } from '../../store/home/actions';
import type { HKTopicCategory } from '../../store/home/types';
import { categoryTarget, MORE_ICON, panelCells } from './homeRules';

interface Props {
  navigation: HKNavigation;
  /** Every category, instead of at most twelve cells. */
  isShowAll?: boolean;
}

/** Shows the last run's categories until others arrive. */
export const HKCategoryPanel = memo(({ navigation, isShowAll }: Props) => {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const { loadDataStateCode, ResultData: categories } = useAppSelector(
    state => state.hkRootStore.homeTopicIconDataStore,
  );
  const load = useCallback(() => void dispatch(homeTopicIconDataActionStartCreate()), [dispatch]);
  // Before the first paint: the store may still hold the last run's failure.
  useLayoutEffect(load, [load]);

  if (!categories.length)
    return (
      <View style={[styles.waiting, { minHeight: width * 0.45 }]}>
        {loadDataStateCode === LoadDataStateCode.LoadingData ? (
          <LoadingSpinner />
        ) : (
          <LoadDataStateCommontDom loadDataStateCode={loadDataStateCode} loadData={load} />
        )}
      </View>
    );
  const cells = panelCells(categories, isShowAll);
  if (!cells.length) return null;
  return (
    <View style={styles.grid}>
      {cells.map((cell, index) => (
        <Button
          key={index}
          style={[styles.cell, isShowAll && styles.tallCell]}
          guard="main"
          onPress={() => navigation.open(categoryTarget(cell))}
        >
          <CategoryIcon {...cell} />
          <Text style={styles.name} numberOfLines={1}>
            {cell.topicCategoryName}
          </Text>
        </Button>
      ))}
    </View>
  );
});

const CategoryIcon = ({ mobileIco, iconUrl, backgroundColor, width, height }: HKTopicCategory) => {
  const entry = getTopicIconData(mobileIco);
  const side = iconUrl ? 38 : 27;
  const size = { width: Number(width) || side, height: Number(height) || side };
  return (
    <View style={[styles.circle, { backgroundColor: backgroundColor || entry.backgroundColor }]}>
      {iconUrl && iconUrl !== MORE_ICON ? (
        <Picture source={iconUrl} fit="contain" placeholderColor={ColorInfo.transparent} style={size} />
      ) : (
        <Image source={iconUrl ? allCategories : entry.picFile} resizeMode="contain" style={size} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: { backgroundColor: ColorInfo.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 15, backgroundColor: ColorInfo.white },
  cell: { width: '25%', alignItems: 'center', paddingBottom: 15 },
  tallCell: { paddingTop: 3, paddingBottom: 18 },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 5, fontSize: 12, color: ColorInfo.black3 },
});
