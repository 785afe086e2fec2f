import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TabUnderline } from '@/components/screen/bars/TabUnderline';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

const SIDE_WIDTH = 60;

export const ResultPageTabBar = ({
  tabs,
  activeTab,
  goToPage,
  scrollValue,
  onBack,
  onShare,
}: TabBarProps & { onBack(): void; onShare(): void }) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.bar}>
      <Button label="后退" style={styles.back} onPress={onBack}>
        <Iconfont name="icon-arrow-left" size={21} color={CommonStyle.black3} />
      </Button>
      <View style={styles.tabs}>
        {tabs.map((label, index) => (
          <Button
            key={label}
            role="tab"
            aria-selected={index === activeTab}
            style={styles.tab}
            onPress={() => goToPage(index)}
          >
            <Text style={index === activeTab ? styles.activeLabel : styles.label}>{label}</Text>
          </Button>
        ))}
        <TabUnderline
          scrollValue={scrollValue}
          width={(width - 2 * SIDE_WIDTH) / tabs.length}
          style={styles.underline}
        />
      </View>
      <Button label="分享" guard="main" style={styles.share} onPress={onShare}>
        <Iconfont name="icon-share" size={21} color={CommonStyle.black3} />
      </Button>
    </View>
  );
};

const side = { width: SIDE_WIDTH, paddingHorizontal: 12, justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: CommonStyle.lineColor,
  },
  back: { ...side, alignItems: 'flex-start' },
  share: { ...side, alignItems: 'flex-end' },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 15, color: CommonStyle.black3 },
  activeLabel: { fontSize: 16, color: CommonStyle.bgred },
  underline: { backgroundColor: CommonStyle.bgred },
});
