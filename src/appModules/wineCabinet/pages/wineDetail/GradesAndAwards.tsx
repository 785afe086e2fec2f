import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProductDetailSubTabBar } from '@/components/screen/bars/ProductDetailSubTabBar';
import { Picture } from '@/components/ui/Picture';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetProductModel } from '../../store/api/records';

interface Vintage<Row> {
  key?: number | string | null;
  data?: Row[] | null;
}

/** A wine's scores and awards, by vintage. */
export const GradesAndAwards = ({ data }: { data: CabinetProductModel['gradeAwardData'] }) => {
  const { tastingNoteModels, awardModels } = data ?? {};
  if (!tastingNoteModels?.length && !awardModels?.length)
    return <Text style={styles.empty}>暂无评分获奖</Text>;
  return (
    <TabView
      locked
      renderTabBar={bar => (
        <ProductDetailSubTabBar
          {...bar}
          backgroundColor={Colors.black}
          activeTextColor={Colors.gold}
          inactiveTextColor={Colors.whiteD1}
          textStyle={styles.tab}
          style={styles.bar}
        />
      )}
    >
      {page('历年专业评分', tastingNoteModels, ({ logoSrc, chineseName, score }) => (
        <>
          {!!logoSrc && <Picture source={logoSrc} fit="contain" style={styles.logo} />}
          <Text style={styles.text}>
            {chineseName}
            {'  评分 : '}
            <Text style={styles.gold}>{score}</Text>
          </Text>
        </>
      ))}
      {page('历年权威获奖', awardModels, ({ chinesename, awardGrade }) => (
        <Text style={styles.text}>
          {chinesename}
          {'  '}
          <Text style={styles.gold}>{awardGrade}</Text>
        </Text>
      ))}
    </TabView>
  );
};

const page = <Row,>(
  label: string,
  vintages: Vintage<Row>[] | null | undefined,
  renderRow: (row: Row) => ReactNode,
) =>
  !!vintages?.length && (
    <TabPage tabLabel={label}>
      <ScrollView>
        {vintages.map(({ key, data }, section) => (
          <View key={section}>
            <Text style={styles.vintage}>{key}年份酒款</Text>
            {data?.map((row, index) => (
              <View key={index} style={styles.row}>
                {renderRow(row)}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
    </TabPage>
  );

const styles = StyleSheet.create({
  empty: { marginTop: 120, fontSize: 14, color: Colors.gray78, textAlign: 'center' },
  bar: { borderBottomColor: Colors.black222 },
  tab: { fontSize: 14 },
  vintage: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 14,
    color: Colors.whiteD1,
    backgroundColor: Colors.balck15,
  },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  logo: { width: 40, height: 40 },
  text: { flex: 1, fontSize: 14, color: Colors.whiteD1 },
  gold: { color: Colors.gold },
});
