import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TabUnderline } from '@/components/screen/bars/TabUnderline';
import { Button } from '@/components/ui/Button';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';

export const AddressPickerModalTabBar = ({ tabs, activeTab, goToPage, scrollValue }: TabBarProps) => {
  const width = useWindowDimensions().width / 3;
  return (
    <View style={styles.bar}>
      {tabs.map((label, index) => (
        <Button
          key={index}
          role="tab"
          aria-selected={index === activeTab}
          style={[styles.tab, { width }]}
          onPress={() => goToPage(index)}
        >
          <Text numberOfLines={1} style={[styles.label, index === activeTab && styles.active]}>
            {label}
          </Text>
        </Button>
      ))}
      <TabUnderline scrollValue={scrollValue} width={width} style={styles.underline} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.GrayCC },
  tab: { height: 30, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14 },
  active: { color: CommonStyle.bgred },
  underline: { backgroundColor: CommonStyle.bgred },
});
