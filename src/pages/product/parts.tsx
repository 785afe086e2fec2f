import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import tick from '@/img/gouxuansmall.png';
import { linking } from '@/platform/linking';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from './ProductPageContext';

export const INSET = 10;

export const texts = StyleSheet.create({
  label: { fontSize: 13, lineHeight: 20, color: CommonStyle.black9 },
  value: { fontSize: 13, lineHeight: 20 },
  red: { color: CommonStyle.bgred },
  link: { color: CommonStyle.shopBlue },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  prose: { fontSize: 14, lineHeight: 24 },
});

export const Separator = () => <View style={styles.separator} />;

/** A white block under a separator. */
export const Section = ({ title, children }: { title?: ReactNode; children: ReactNode }) => (
  <>
    <Separator />
    <View style={styles.section}>
      {!!title && <Text style={[texts.title, styles.sectionTitle]}>{title}</Text>}
      {children}
    </View>
  </>
);

export const LabelledRow = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.row}>
    {!!label && <Text style={[texts.label, styles.rowLabel]}>{label}</Text>}
    <View style={styles.fill}>{children}</View>
  </View>
);

interface HtmlProps {
  html?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** Server markup whose links go through the link router. Renders nothing without markup. */
export const Html = ({ html, style, onPress }: HtmlProps) => {
  const { openWeb } = useProductPage();
  const { width } = useWindowDimensions();
  if (!html) return null;
  const openLink = (url: string) => {
    if (/^(tel|sms):/i.test(url)) linking.openURL(url).catch(console.warn);
    else openWeb(url);
  };
  const text = (
    <HtmlText
      html={html}
      style={[texts.value, styles.shrink, style]}
      width={width - 2 * INSET}
      onLinkPress={openLink}
    />
  );
  return onPress ? (
    <Button guard="main" style={styles.shrink} onPress={onPress}>
      {text}
    </Button>
  ) : (
    text
  );
};

interface ChipsProps {
  labels: (string | number | undefined)[];
  chosen: number;
  onPress(index: number): void;
  guard?: 'main';
  chipStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export const Chips = ({ labels, chosen, onPress, guard, chipStyle, style }: ChipsProps) => (
  <View style={[styles.chips, style]}>
    {labels.map((label, index) => (
      <Button
        key={index}
        guard={guard}
        aria-selected={index === chosen}
        style={[styles.chip, index === chosen && styles.chosen, chipStyle]}
        onPress={() => onPress(index)}
      >
        <Text numberOfLines={1} style={[styles.chipText, index === chosen && texts.red]}>
          {label}
        </Text>
        {index === chosen && <Image source={tick} style={styles.tick} />}
      </Button>
    ))}
  </View>
);

export const Arrow = () => <Iconfont name="icon-arrow-right" size={14} color={CommonStyle.black9} />;

/** A spinner, or after a failure a line that retries. */
export const LoadStatus = ({ isFailed, onRetry }: { isFailed: boolean; onRetry(): void }) =>
  isFailed ? (
    <Button guard="main" style={styles.status} onPress={onRetry}>
      <Text style={texts.label}>
        加载失败，<Text style={texts.red}>点击重试</Text>
      </Text>
    </Button>
  ) : (
    <View style={styles.status}>
      <ActivityIndicator color={CommonStyle.bgred} />
      <Text style={styles.loading}>加载中...</Text>
    </View>
  );

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  separator: { height: 10, backgroundColor: CommonStyle.bggray },
  section: { padding: INSET },
  sectionTitle: { marginTop: 2, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'baseline', paddingVertical: 4 },
  rowLabel: { minWidth: 39, marginRight: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 9, rowGap: 5 },
  chip: {
    height: 28,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: CommonStyle.grayEEE,
  },
  chosen: { borderColor: CommonStyle.bgred },
  chipText: { fontSize: 12 },
  tick: { position: 'absolute', right: 0, bottom: 0, width: 15, height: 15 },
  status: { alignItems: 'center', paddingVertical: 30 },
  loading: { marginTop: 6, fontSize: 11, color: CommonStyle.black9 },
});
