import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { toRatings, VintageRatings } from '@/components/product/VintageRatings';
import { EmptyState } from '@/components/screen/PageStates';
import { productDetailActions } from '@/store/productDetail/actions';
import type { GradesAndAwards } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { texts } from '../parts';
import { withoutEmpty } from '../productModel';
import { TabStatus } from './tabParts';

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
  return (
    <VintageRatings
      scores={toRatings(grades.TastingNoteModels, row => ({
        logo: row.LogoSrc,
        name: row.ChineseName,
        result: row.Score,
      }))}
      awards={toRatings(grades.AwardModels, row => ({ name: row.Chinesename, result: row.AwardGrade }))}
      empty={<EmptyState text="暂无评分获奖" />}
      look={look}
    />
  );
};

const look = StyleSheet.create({
  vintage: {
    ...texts.label,
    paddingHorizontal: 15,
    paddingVertical: 6,
    backgroundColor: CommonStyle.bggray6,
  },
  row: { borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  result: texts.red,
});
