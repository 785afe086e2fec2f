import { ScrollView } from 'react-native';
import { EmptyState } from '@/components/screen/PageStates';
import { screen } from '@/platform/screen';
import { defaultValue } from '../defaultValue';
import { ViewYearCheck, type VintageStrip } from '../vintage/ViewYearCheck';
import { type RatingsProps, ViewWinePrize, ViewWineScore } from './ratings';

/** The scores and awards of the chosen vintage. */
export const WineEvaluationIndex = ({ strip, ...ratings }: RatingsProps & { strip: VintageStrip }) => (
  <ScrollView contentContainerStyle={{ paddingBottom: screen.bottomInset }}>
    <ViewYearCheck {...strip} noMarginTop />
    <ViewWineScore {...ratings} />
    <ViewWinePrize {...ratings} />
    {!ratings.info.pf?.length && !ratings.info.hj?.length && (
      <EmptyState text={defaultValue.sourceItemContent} />
    )}
  </ScrollView>
);
