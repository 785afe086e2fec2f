import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { sortDirection, sortTypes } from '../../constants/hkEnums';
import { SeriesDropdown, type SeriesProps } from './SeriesDropdown';

const { ascOrder, descOrder } = sortDirection;

export const RETRIEVAL_HEIGHT = 45;

interface RetrievalProps extends SeriesProps {
  Sort: string;
  Direction?: string;
  /** "综合" has no direction; the owner also clears the group-buy filter on it. */
  onRetrievalChange: (sort: string, direction?: string) => void;
  showRating?: boolean;
  showYear?: boolean;
  showCheckYear?: boolean;
  showCheckYearModal?: () => void;
  checkedYear?: { year?: string };
  onSortBySpellSale?: ((isOn: boolean) => void) | null;
  checkSpellSale?: boolean;
  /** The filter button takes the place of the series drop-down. */
  showFilterModal?: () => void;
  showTopicCategory?: boolean;
}

/** The sort and filter bar above a product list. It keeps no state. */
export const Retrieval = (props: RetrievalProps) => {
  const { Sort, Direction, onRetrievalChange, onSortBySpellSale, checkSpellSale, checkedYear } = props;
  const isDefault = Sort === sortTypes.sortType;
  const sortByDefault = () => {
    if (!isDefault || (checkSpellSale && onSortBySpellSale)) onRetrievalChange(sortTypes.sortType);
  };
  const sortItem = (text: string, key: string) => {
    const direction = Sort === key ? Direction : undefined;
    return (
      <Item
        text={text}
        isActive={Sort === key}
        onPress={() => onRetrievalChange(key, direction === ascOrder ? descOrder : ascOrder)}
      >
        <View>
          <Iconfont name="icon-arrow-up-small" size={8} color={colorOf(direction === ascOrder)} />
          <Iconfont name="icon-arrow-down-small" size={8} color={colorOf(direction === descOrder)} />
        </View>
      </Item>
    );
  };
  return (
    <View style={styles.bar}>
      <Item text="综合" isActive={isDefault} onPress={sortByDefault} />
      {sortItem('价格', sortTypes.priceType)}
      {props.showRating && sortItem('评分', sortTypes.scoreType)}
      {props.showYear && sortItem('年份', sortTypes.yearType)}
      {props.showCheckYear && props.showCheckYearModal && (
        <Item
          text={checkedYear?.year || '全部年份'}
          isActive={!!checkedYear?.year}
          onPress={props.showCheckYearModal}
        >
          <Iconfont name="icon-arrow-down-small" size={8} color={ColorInfo.black3} />
        </Item>
      )}
      {onSortBySpellSale && (
        <Item text="正在拼购" isActive={checkSpellSale} onPress={() => onSortBySpellSale(!checkSpellSale)} />
      )}
      {props.showFilterModal ? (
        <Item text="筛选" icon="icon-filter" onPress={props.showFilterModal} />
      ) : (
        props.showTopicCategory && <SeriesDropdown {...props} />
      )}
    </View>
  );
};

const colorOf = (isActive?: boolean) => (isActive ? ColorInfo.bgred : ColorInfo.black3);

interface ItemProps {
  text: string;
  icon?: IconName;
  isActive?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

const Item = ({ text, icon, isActive, onPress, children }: ItemProps) => (
  <Button style={styles.item} activeOpacity={0.6} guard="hk" onPress={onPress}>
    {icon && <Iconfont name={icon} size={16} color={ColorInfo.black3} />}
    <Text style={[styles.label, { color: colorOf(isActive) }]} numberOfLines={1}>
      {text}
    </Text>
    {children}
  </Button>
);

const styles = StyleSheet.create({
  bar: { height: RETRIEVAL_HEIGHT, flexDirection: 'row', backgroundColor: ColorInfo.white },
  item: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 14 },
});
