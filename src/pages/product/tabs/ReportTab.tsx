import { ScrollView, useWindowDimensions } from 'react-native';
import { EmptyState } from '@/components/screen/PageStates';
import { Picture } from '@/components/ui/Picture';
import { usePictureRatios } from '../usePictureRatios';
import { TabStatus } from './tabParts';

/** The en-primeur report. A picture that can't be loaded is left out. */
export const ReportTab = ({ pictures }: { pictures: string[] }) => {
  const { width } = useWindowDimensions();
  const { ratios, retry } = usePictureRatios(pictures);
  if (pictures.length === 0) return <EmptyState text="暂无期酒报告" />;
  const isMeasured = pictures.every(picture => ratios[picture] !== undefined);
  const measured = pictures.filter(picture => ratios[picture]);
  if (!isMeasured || measured.length === 0) return <TabStatus isFailed={isMeasured} onRetry={retry} />;
  return (
    <ScrollView>
      {measured.map((picture, index) => (
        <Picture
          key={index}
          source={picture}
          style={{ width, height: Math.floor(width * ratios[picture]!) }}
        />
      ))}
    </ScrollView>
  );
};
