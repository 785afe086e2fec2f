import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import type { NamePrefixModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { StringExtendUtil } from '@/utils/StringExtendUtil';

const EN_SPACE = '\u2002';
const QUARTER_SPACE = '\u2005';

/** The room that a prefix badge takes at the start of a name; the name then wraps under the badge. */
export const roomForPrefix = (prefix?: NamePrefixModel | null) => {
  if (!prefix) return '';
  const { Content, PrefixLength } = prefix;
  const places = ExtraUtil.isNullStr(Content) ? 0 : (PrefixLength ?? StringExtendUtil.getCharLength(Content));
  return EN_SPACE.repeat(places) + QUARTER_SPACE;
};

interface BadgeProps {
  prefix: NamePrefixModel;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const PrefixBadge = ({ prefix, style, textStyle }: BadgeProps) => (
  <View style={[styles.badge, { backgroundColor: prefix.BGColor }, style]}>
    <Text numberOfLines={1} style={[styles.badgeText, { color: prefix.Color }, textStyle]}>
      {prefix.Content}
    </Text>
  </View>
);

/** A name with the hits of a search in red; the plain one when it holds none. */
export const withHits = (highlighted?: string, plain?: string) => {
  if (ExtraUtil.isNullStr(highlighted)) return plain;
  if (!highlighted.includes('<em>')) return highlighted;
  return ExtraUtil.getHighlighterNameTextByContent(highlighted).map((run, index) =>
    run.highlighted ? (
      <Text key={index} style={styles.hit}>
        {run.text}
      </Text>
    ) : (
      run.text
    ),
  );
};

const styles = StyleSheet.create({
  badge: { height: 15, paddingHorizontal: 3, borderRadius: 2, justifyContent: 'center' },
  badgeText: { fontSize: 11 },
  hit: { color: CommonStyle.bgred },
});
