import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { CountBadge } from '@/components/member/CountBadge';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { ClickTrace } from '@/navigation/NavigationUtil';
import type { PageNavigator } from '@/navigation/pageNavigator';
import type { MemberCounts, MenuItemConfig } from '@/store/accountIndex/records';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  nav: PageNavigator;
}

interface ItemProps {
  item: MenuItemConfig;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Makes the press handlers of one menu. An entry without a page opens nothing, but its tap is reported. */
const opener =
  (nav: PageNavigator, trace: ClickTrace) =>
  ({ PageName = '', PageParams }: MenuItemConfig) =>
  () =>
    nav.open({ routeName: PageName, params: PageParams ?? undefined }, trace);

export const OrderMenu = ({ nav }: Props) => {
  const items = useAppSelector(selectAccount).MenuConfig.OrderMenuConfig;
  const open = opener(nav, { traceRoute: 'OrderMenuConfig/' });
  if (!items?.length) return null;
  return (
    <View style={styles.row}>
      {items.map((item, index) => (
        <GridItem key={index} item={item} style={styles.equal} onPress={open(item)} />
      ))}
    </View>
  );
};

export const PropertyMenu = ({ nav }: Props) => {
  const { width } = useWindowDimensions();
  const rows = useAppSelector(selectAccount).MenuConfig.PropertyMenuConfig ?? [];
  const open = opener(nav, { traceRoute: 'PropertyMenuConfig/' });
  return rows.map(({ ItemsCellNumber, Items }, row) => (
    <View key={row} style={styles.row}>
      {Items?.map((item, index) => (
        <GridItem key={index} item={item} style={{ width: width / ItemsCellNumber }} onPress={open(item)} />
      ))}
    </View>
  ));
};

/** How many groups are rows of large cards; the others are one card each. */
const LARGE_GROUPS = 2;

export const OtherMenus = ({ nav }: Props) => {
  const groups = useAppSelector(selectAccount).MenuConfig.OtherMenuConfig ?? [];
  const open = opener(nav, {
    traceRoute: 'OtherMenuConfig/',
    remark: '点击个人中心联系我们、意见反馈等',
  });
  return groups.map(({ Items }, group) => {
    if (!Items?.length) return null;
    const isLarge = group < LARGE_GROUPS;
    const Item = isLarge ? LargeItem : RowItem;
    return (
      <View key={group} style={[styles.group, isLarge ? styles.cards : styles.card]}>
        {Items.map((item, index) => (
          <Item key={index} item={item} onPress={open(item)} />
        ))}
      </View>
    );
  });
};

const countNames: (keyof MemberCounts)[] = [
  'NotPayOrderCount',
  'PaidNotCompletedOrderCount',
  'PaidOrderCount',
  'ShippedOrderCount',
  'BuyCodeCount',
  'GiftCardNum',
  'CouponCount',
  'PlusCouponCount',
];

/** The badge count that an entry refers to; undefined for an unknown name. */
const _getNoticeNumberByType = (counts: MemberCounts, type?: string) => {
  const name = countNames.find(each => each === type);
  return (name && counts[name]) || 0;
};

const isPicture = (address?: string) => !!address?.includes('http');

const Icon = ({ item, size }: { item: MenuItemConfig; size: number }) =>
  isPicture(item.IconUrl) ? (
    <Picture
      source={item.IconUrl!}
      fit="contain"
      placeholderColor="transparent"
      style={(item.imgeStyle as ViewStyle) ?? { width: size, height: size }}
    />
  ) : (
    <View style={styles.noIcon} />
  );

const GridItem = ({ item, style, onPress }: ItemProps) => {
  const count = _getNoticeNumberByType(useAppSelector(selectAccount), item.NumberType);
  return (
    <Button guard="main" style={[styles.gridItem, style]} onPress={onPress}>
      <View>
        <Icon item={item} size={25} />
        {count > 0 ? (
          <CountBadge count={count} />
        ) : (
          item.showRightCornerPoint && <View style={[styles.dot, item.RightCornerPointStyle]} testID="dot" />
        )}
      </View>
      <Text style={[styles.gridText, { color: item.TextColor || CommonStyle.textColor }]} numberOfLines={1}>
        {item.Text}
      </Text>
    </Button>
  );
};

const RowItem = ({ item, onPress }: ItemProps) => (
  <Button guard="main" style={styles.rowItem} onPress={onPress}>
    <Icon item={item} size={22} />
    <RowText item={item} />
  </Button>
);

const RowText = ({ item: { Text: label, Type, TextFontSize, TextColor } }: Pick<ItemProps, 'item'>) => {
  const { PlusCouponCount } = useAppSelector(selectAccount);
  const look = { fontSize: TextFontSize || 15, color: TextColor || CommonStyle.textColor };
  switch (Type || '') {
    case '':
      return <Text style={[styles.rowText, look]}>{label}</Text>;
    case 'MyShare':
      return (
        <>
          <Text style={[styles.rowText, look]}>{label}</Text>
          <View style={styles.tag}>
            <Text style={styles.tagText}>奖励积分</Text>
          </View>
        </>
      );
    case 'Plus':
      return (
        <Text style={[styles.rowText, look]}>
          {label}
          {PlusCouponCount > 0 && (
            <>
              {' ('}
              <Text style={[look, styles.red]}>{PlusCouponCount}</Text>)
            </>
          )}
        </Text>
      );
    // A type that only newer apps know.
    default:
      return null;
  }
};

const LargeItem = ({ item, onPress }: ItemProps) => (
  <Button guard="main" style={styles.largeItem} onPress={onPress}>
    <View style={styles.largeIcon}>{isPicture(item.IconUrl) && <Icon item={item} size={30} />}</View>
    <View style={[styles.largeText, { alignItems: item.alignItems ?? 'flex-start' }]}>
      <Text style={styles.largeTitle}>{item.Text}</Text>
      {!ExtraUtil.isNullStr(item.SubText) && <Text style={styles.subText}>{item.SubText}</Text>}
    </View>
  </Button>
);

const styles = StyleSheet.create({
  row: { height: 80, flexDirection: 'row' },
  equal: { flex: 1 },
  gridItem: { alignItems: 'center', justifyContent: 'center' },
  gridText: { marginTop: 9, fontSize: 12 },
  noIcon: { width: 25, height: 25 },
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: CommonStyle.bgred,
  },

  group: { marginTop: 10, marginHorizontal: 10, flexDirection: 'row' },
  cards: { gap: 10 },
  card: { borderRadius: 8, backgroundColor: CommonStyle.white },
  rowItem: { flex: 1, height: 54, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rowText: { marginLeft: 8 },
  tag: { marginLeft: 4, paddingHorizontal: 4, borderRadius: 3, backgroundColor: CommonStyle.bgred },
  tagText: { fontSize: 9, lineHeight: 14, color: CommonStyle.white },
  red: { color: CommonStyle.bgred },
  largeItem: {
    flex: 1,
    height: 70,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: CommonStyle.white,
  },
  largeIcon: { flex: 1, paddingRight: 10, alignItems: 'flex-end' },
  // About half of the card, or more for a long text.
  largeText: { minWidth: 90, paddingRight: 8 },
  largeTitle: { fontSize: 14 },
  subText: { marginTop: 3, fontSize: 11, color: CommonStyle.black9 },
});
