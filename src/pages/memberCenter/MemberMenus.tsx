import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { ClickTrace, CustomNavigate } from '@/navigation/NavigationUtil';
import type { MemberCounts, MenuItemConfig } from '@/store/accountIndex/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { CountBadge } from './CountBadge';
import { useAccount } from './memberStores';

interface Props {
  customNavigate: CustomNavigate;
}

interface ItemProps {
  item: MenuItemConfig;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a tap on an entry of one menu does. One without a page opens nothing, but is counted. */
const opener =
  (customNavigate: CustomNavigate, trace: ClickTrace) =>
  ({ PageName = '', PageParams }: MenuItemConfig) =>
  () =>
    customNavigate(PageName, PageParams ?? undefined, trace);

// The menus are the server's: a section that it leaves out isn't there.

export const OrderMenu = ({ customNavigate }: Props) => {
  const items = useAccount().MenuConfig.OrderMenuConfig;
  const open = opener(customNavigate, { traceRoute: 'OrderMenuConfig/' });
  if (!items?.length) return null;
  return (
    <View style={styles.row}>
      {items.map((item, index) => (
        <GridItem key={index} item={item} style={styles.equal} onPress={open(item)} />
      ))}
    </View>
  );
};

export const PropertyMenu = ({ customNavigate }: Props) => {
  const { width } = useWindowDimensions();
  const rows = useAccount().MenuConfig.PropertyMenuConfig ?? [];
  const open = opener(customNavigate, { traceRoute: 'PropertyMenuConfig/' });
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

export const OtherMenus = ({ customNavigate }: Props) => {
  const groups = useAccount().MenuConfig.OtherMenuConfig ?? [];
  const open = opener(customNavigate, {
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

/** The count that an entry names; none for any other name. */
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
      // The server knows its own pictures best.
      style={(item.imgeStyle as ViewStyle) ?? { width: size, height: size }}
    />
  ) : (
    <View style={styles.noIcon} />
  );

const GridItem = ({ item, style, onPress }: ItemProps) => {
  const count = _getNoticeNumberByType(useAccount(), item.NumberType);
  return (
    <TouchableOpacity style={[styles.gridItem, style]} accessibilityRole="button" onPress={onPress}>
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
    </TouchableOpacity>
  );
};

const RowItem = ({ item, onPress }: ItemProps) => (
  <TouchableOpacity style={styles.rowItem} accessibilityRole="button" onPress={onPress}>
    <Icon item={item} size={22} />
    <RowText item={item} />
  </TouchableOpacity>
);

const RowText = ({ item: { Text: label, Type, TextFontSize, TextColor } }: Pick<ItemProps, 'item'>) => {
  const { PlusCouponCount } = useAccount();
  const look = { fontSize: TextFontSize || 15, color: TextColor || '#222' };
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
    // What it means is for newer apps to know.
    default:
      return null;
  }
};

const LargeItem = ({ item, onPress }: ItemProps) => (
  <TouchableOpacity style={styles.largeItem} accessibilityRole="button" onPress={onPress}>
    <View style={styles.largeIcon}>{isPicture(item.IconUrl) && <Icon item={item} size={30} />}</View>
    <View style={[styles.largeText, { alignItems: item.alignItems ?? 'flex-start' }]}>
      <Text style={styles.largeTitle}>{item.Text}</Text>
      {!ExtraUtil.isNullStr(item.SubText) && <Text style={styles.subText}>{item.SubText}</Text>}
    </View>
  </TouchableOpacity>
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
  // Half of the card, or more for a long text.
  largeText: { minWidth: '50%', paddingRight: 8 },
  largeTitle: { fontSize: 14 },
  subText: { marginTop: 3, fontSize: 11, color: CommonStyle.black9 },
});
