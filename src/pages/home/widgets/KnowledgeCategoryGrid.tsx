import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import { CommonStyle } from '@/theme/CommonStyle';
import { type KnowledgeCategory, wineKnowledgeCategories } from './wineKnowledgeCategories';

/** "红酒知识": links into the knowledge site. */
export const KnowledgeCategoryGrid = ({ customNavigate }: { customNavigate: CustomNavigate }) => {
  const { width } = useWindowDimensions();
  const open = ({ url, unit }: KnowledgeCategory) =>
    customNavigate(
      'WebViewPage',
      { url: `${UrlUtil.getWineKnowledgeBaseUrl()}${url}`, title: unit, showNavBar: true },
      { traceRoute: 'WineKnowledge/', remark: '点击主页面红酒知识分类栏' },
    );
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.bar} />
        <Text style={styles.title}>红酒知识</Text>
      </View>
      <View style={[styles.panel, { height: 0.45 * width }]}>
        {wineKnowledgeCategories.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(category => (
              <Button
                guard="main"
                key={category.title}
                style={[styles.cell, { width: width / 4 }]}
                onPress={() => open(category)}
              >
                <View style={[styles.circle, { backgroundColor: category.iconBgColor }]}>
                  <Image source={category.icon} resizeMode="contain" style={styles.icon} />
                </View>
                <Text numberOfLines={1} style={styles.label}>
                  {category.title}
                </Text>
              </Button>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  head: { height: 32, paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  bar: {
    width: 5,
    height: 18,
    marginRight: 6,
    borderRadius: 3,
    backgroundColor: CommonStyle.recommendTitleTipBg,
  },
  title: { fontSize: 14, fontWeight: 'bold' },
  panel: { paddingVertical: 10, backgroundColor: CommonStyle.white },
  row: { flex: 1, flexDirection: 'row' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  label: { marginTop: 5, fontSize: 12 },
});
