import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EmptyState } from '@/components/screen/PageStates';
import { Picture } from '@/components/ui/Picture';
import { TabPage } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { productDetailActions } from '@/store/productDetail/actions';
import type { GradesAndAwards } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { INSET, texts } from '../parts';
import { withoutEmpty } from '../productModel';
import { SubTabs, TabStatus } from './tabParts';

/** Requests the grades on every visit until one request has succeeded. */
export const GradesTab = ({ productId, isActive }: { productId: number | string; isActive: boolean }) => {
  const { toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const [grades, setGrades] = useState<GradesAndAwards>();
  const [isFailed, setIsFailed] = useState(false);

  const getProductAllGradeAndAward = () => {
    setIsFailed(false);
    dispatch(
      productDetailActions.productAllGradeAndAward_requestStart({
        productId,
        callBackSuccessFn: response => setGrades(withoutEmpty(response)),
        callBackFailFn: message => {
          setIsFailed(true);
          toastShowMsg(message);
        },
      }),
    );
  };
  const onVisit = useEffectEvent(() => grades || getProductAllGradeAndAward());
  useEffect(() => {
    if (isActive) onVisit();
  }, [isActive]);

  if (!grades) return <TabStatus isFailed={isFailed} onRetry={getProductAllGradeAndAward} />;
  const notes = grades.TastingNoteModels ?? [];
  const awards = grades.AwardModels ?? [];
  if (notes.length + awards.length === 0) return <EmptyState text="暂无评分获奖" />;
  return (
    <SubTabs>
      {notes.length > 0 && (
        <TabPage tabLabel="历年专业评分">
          <Vintages
            sections={notes}
            renderRow={({ LogoSrc, ChineseName, Score }) => (
              <>
                {!!LogoSrc && <Picture source={LogoSrc} fit="contain" style={styles.logo} />}
                <Text style={styles.text}>
                  {ChineseName}
                  {'  评分 : '}
                  <Text style={texts.red}>{Score}</Text>
                </Text>
              </>
            )}
          />
        </TabPage>
      )}
      {awards.length > 0 && (
        <TabPage tabLabel="历年权威获奖">
          <Vintages
            sections={awards}
            renderRow={({ Chinesename, AwardGrade }) => (
              <Text style={styles.text}>
                {Chinesename}
                {'  '}
                <Text style={texts.red}>{AwardGrade}</Text>
              </Text>
            )}
          />
        </TabPage>
      )}
    </SubTabs>
  );
};

interface VintagesProps<Row> {
  sections: { key: string; data?: Row[] }[];
  renderRow(row: Row): ReactNode;
}

const Vintages = <Row,>({ sections, renderRow }: VintagesProps<Row>) => (
  <ScrollView>
    {sections.map(({ key, data = [] }, section) => (
      <View key={section}>
        <Text style={[texts.label, styles.vintage]}>{key}年份酒款</Text>
        {data.map((row, index) => (
          <View key={index} style={[styles.row, index > 0 && styles.ruled]}>
            {renderRow(row)}
          </View>
        ))}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  vintage: { paddingHorizontal: INSET, paddingVertical: 6, backgroundColor: CommonStyle.bggray6 },
  row: {
    minHeight: 48,
    marginHorizontal: INSET,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  ruled: { borderTopWidth: 1, borderTopColor: CommonStyle.bggray },
  logo: { width: 40, height: 40 },
  text: { flex: 1, fontSize: 14 },
});
