import { ScrollView } from 'react-native';
import { EmptyState, FailedState } from '@/components/screen/PageStates';
import { screen } from '@/platform/screen';
import { defaultValue } from '../defaultValue';
import { ViewYearCheck, type VintageStrip } from '../vintage/ViewYearCheck';
import { type RatingsProps, ViewWinePrize, ViewWineScore } from './ratings';

interface Props extends RatingsProps {
  strip: VintageStrip;
  /** Given when the vintage's info has failed to load. */
  onRetry?: () => void;
}

/** The scores and awards of the chosen vintage. */
export const WineEvaluationIndex = ({ strip, onRetry, ...ratings }: Props) => (
  <ScrollView contentContainerStyle={{ paddingBottom: screen.bottomInset }}>
    <ViewYearCheck {...strip} noMarginTop />
    <ViewWineScore {...ratings} />
    <ViewWinePrize {...ratings} />
    {onRetry && <FailedState onRetry={onRetry} />}
    {!onRetry && !ratings.info.pf?.length && !ratings.info.hj?.length && (
      <EmptyState text={defaultValue.sourceItemContent} />
    )}
  </ScrollView>
);
