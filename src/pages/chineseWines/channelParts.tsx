import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { BackContext } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { white, black3, bgred } = CommonStyle;

interface BarProps {
  title?: string;
  /** Replaces the title. */
  children?: ReactNode;
  look?: 'red' | 'white' | 'clear';
  onShare: () => void;
}

const backgrounds = { red: bgred, white, clear: 'transparent' };

export const ChannelBar = ({ title, children, look = 'red', onShare }: BarProps) => {
  const color = look === 'white' ? black3 : white;
  return (
    <View style={{ backgroundColor: backgrounds[look] }}>
      <CustomStatusBar theme={look === 'white' ? undefined : themeSet.WHITE_THEME} />
      <View style={styles.bar}>
        <Button label="返回" style={styles.barButton} onPress={useContext(BackContext)}>
          <Iconfont name="icon-arrow-left" size={22} color={color} />
        </Button>
        {children ?? (
          <Text numberOfLines={1} style={[styles.title, { color }]}>
            {title}
          </Text>
        )}
        <Button label="分享" guard="main" style={styles.barButton} onPress={onShare}>
          <Iconfont name="icon-share" size={21} color={color} />
        </Button>
      </View>
    </View>
  );
};

export const SearchBox = ({ onPress }: { onPress: () => void }) => (
  <Button guard="main" style={styles.search} onPress={onPress}>
    <Iconfont name="icon-search-thin" size={16} color={CommonStyle.black9} />
    <Text style={styles.prompt}>中国葡萄酒搜索</Text>
  </Button>
);

/** Keeps its size, and stays white, without a picture. */
export const PictureBox = ({
  source,
  style,
  ...props
}: Omit<PictureProps, 'source'> & { source?: string | null }) => (
  <View style={[styles.box, style]}>
    {!ExtraUtil.isNullStr(source) && (
      <Picture {...props} source={source} placeholderColor={white} style={StyleSheet.absoluteFill} />
    )}
  </View>
);

/** Lies over the lower edge of the picture above it. */
export const HeadSheet = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.sheet, style]}>{children}</View>
);

interface PillProps {
  text: string;
  isSelected: boolean;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const Pill = ({ text, isSelected, style, onPress }: PillProps) => (
  <Button
    guard="main"
    role="tab"
    aria-selected={isSelected}
    style={[styles.pill, style, isSelected && styles.selected]}
    onPress={isSelected ? undefined : onPress}
  >
    <Text numberOfLines={1} style={[styles.pillText, isSelected && styles.selectedText]}>
      {text}
    </Text>
  </Button>
);

/** A wine's score or award, left of its picture. */
export const Rating = ({ value, isAward }: { value?: string | number | null; isAward?: boolean }) => (
  <View style={styles.rating}>
    <Text style={[styles.score, isAward && styles.award]}>{value}</Text>
    {!!value && <Text style={styles.caption}>{isAward ? '奖项' : '评分'}</Text>}
  </View>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  barButton: { ...centred, width: 50, height: 45 },
  title: { flex: 1, fontSize: 17, textAlign: 'center' },
  search: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: CommonStyle.bggray,
  },
  prompt: { marginLeft: 6, fontSize: 13, color: CommonStyle.black9 },
  box: { overflow: 'hidden', backgroundColor: white },
  sheet: {
    marginTop: -20,
    padding: 15,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: white,
  },
  pill: { ...centred, height: 36, paddingHorizontal: 8, borderRadius: 18 },
  selected: { backgroundColor: bgred },
  pillText: { fontSize: 14 },
  selectedText: { fontWeight: 'bold', color: white },
  rating: { ...centred, width: 50 },
  score: { fontSize: 18, fontWeight: 'bold', color: CommonStyle.scoreText, textAlign: 'center' },
  award: { fontSize: 15 },
  caption: { fontSize: 10, color: CommonStyle.scoreText },
});
