import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ProductDetailSubTabBar } from '@/components/screen/bars/ProductDetailSubTabBar';
import { Picture } from '@/components/ui/Picture';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';

interface Rating {
  logo?: string | null;
  name?: string | null;
  /** The score or the award. */
  result?: ReactNode;
}

interface Vintage<Row> {
  key?: number | string | null;
  data?: Row[] | null;
}

/** Each backend names the fields of a row differently. */
export const toRatings = <Row,>(
  vintages: Vintage<Row>[] | null | undefined,
  toRating: (row: Row) => Rating,
) => vintages?.map(({ key, data }) => ({ key, data: data?.map(toRating) })) ?? [];

interface Props {
  scores: Vintage<Rating>[];
  awards: Vintage<Rating>[];
  /** Shown when there are neither. */
  empty: ReactNode;
  look: { vintage: TextStyle; row?: ViewStyle; text?: TextStyle; result: TextStyle };
  tabBar?: Partial<ComponentProps<typeof ProductDetailSubTabBar>>;
}

/** A wine's scores and awards, by vintage. */
export const VintageRatings = ({ scores, awards, empty, look, tabBar }: Props) => {
  if (scores.length + awards.length === 0) return empty;
  const page = (label: string, vintages: Vintage<Rating>[], beforeResult: string) =>
    vintages.length > 0 && (
      <TabPage tabLabel={label}>
        <ScrollView>
          {vintages.map(({ key, data }, section) => (
            <View key={section}>
              <Text style={look.vintage}>{key}年份酒款</Text>
              {data?.map(({ logo, name, result }, index) => (
                <View key={index} style={[styles.row, look.row]}>
                  {!!logo && <Picture source={logo} fit="contain" style={styles.logo} />}
                  <Text style={[styles.text, look.text]}>
                    {name}
                    {beforeResult}
                    <Text style={look.result}>{result}</Text>
                  </Text>
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
      </TabPage>
    );
  return (
    <TabView
      locked
      renderTabBar={bar => <ProductDetailSubTabBar {...bar} textStyle={styles.tab} {...tabBar} />}
    >
      {page('历年专业评分', scores, '  评分 : ')}
      {page('历年权威获奖', awards, '  ')}
    </TabView>
  );
};

const styles = StyleSheet.create({
  tab: { fontSize: 14 },
  row: { minHeight: 54, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 40, height: 40 },
  text: { flex: 1, fontSize: 14 },
});
