import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TemplatePictures } from '@/appModules/cabinetShared/components/wineDetail/TemplatePictures';
import { WinePropertyRow } from '@/appModules/cabinetShared/components/wineDetail/WinePropertyRow';
import { RequestState } from '@/appModules/cabinetShared/enums';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { FooterRequestStateView } from '../../components/virCabinetComponents';
import { Colors, virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetProductModel } from '../../store/records';
import { thumbnailOf } from '../../utils/virCabinetUtils';
import { GradeList } from './GradeList';
import { gradeRows } from './gradeRows';

interface Props {
  wine: VirCabinetProductModel;
  requestState: RequestState;
  onReload: () => void;
  onPicturePress: (images: string[]) => void;
}

const { isNullStr } = ExtraUtil;
const CARD_INSET = 4;

export const ProductBaseInfo = ({ wine, requestState, onReload, onPicturePress }: Props) => {
  const { width } = useWindowDimensions();
  const { scores, awards } = gradeRows(wine.gradeAwardData);
  const properties = (
    [
      { icon: 'icon-winery', label: '酒庄', value: wine.chateau },
      { icon: 'icon-globe', label: '产区', value: wine.areas },
      { icon: 'icon-grape', label: '品种', value: wine.grapeVarietys },
      { icon: 'icon-bottle', label: '风格风味', value: wine.flavor },
    ] as const
  ).filter(({ value }) => !isNullStr(value));

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {!!wine.wineLogo && (
        <Picture
          source={thumbnailOf(wine.wineLogo)}
          fit="contain"
          placeholderColor={Colors.black}
          style={styles.picture}
        />
      )}
      <View style={styles.names}>
        {!isNullStr(wine.chineseName) && (
          <Text selectable style={styles.name}>
            {wine.chineseName}
          </Text>
        )}
        {!isNullStr(wine.foreignName) && (
          <Text selectable style={styles.foreignName}>
            {wine.foreignName}
          </Text>
        )}
      </View>
      {requestState !== RequestState.SUCCESS && (
        <FooterRequestStateView state={requestState} style={styles.state} onReload={onReload} />
      )}
      {!isNullStr(wine.price) && (
        <View style={[styles.card, styles.priceCard]}>
          <Text style={styles.body}>{wine.priceTitle || '价格'}</Text>
          <Text style={styles.price}>¥{wine.price}</Text>
        </View>
      )}
      <TextCard heading="酒标故事" text={wine.winelogoStory} />
      {properties.length > 0 && (
        <View style={styles.card}>
          {properties.map(property => (
            <WinePropertyRow key={property.label} theme={virCabinetTheme} {...property} />
          ))}
        </View>
      )}
      <TextCard heading="酒款综述" text={wine.summary} />
      {scores.length + awards.length > 0 && (
        <View style={styles.card}>
          {scores.length > 0 && (
            <Section heading="评分">
              <GradeList rows={scores} />
            </Section>
          )}
          {awards.length > 0 && (
            <Section heading="获奖">
              <GradeList rows={awards} />
            </Section>
          )}
        </View>
      )}
      {!!wine.pTempls?.length && (
        <View style={styles.card}>
          <Section heading="图文详情" />
          <TemplatePictures
            templates={wine.pTempls}
            width={width - 2 * CARD_INSET}
            spinnerColor={Colors.d1d1d1}
            onPress={onPicturePress}
          />
        </View>
      )}
    </ScrollView>
  );
};

const Section = ({ heading, children }: { heading: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.heading}>{heading}</Text>
    {children}
  </View>
);

const TextCard = ({ heading, text }: { heading: string; text?: string | null }) =>
  !isNullStr(text) && (
    <View style={styles.card}>
      <Section heading={heading}>
        <Text style={styles.body}>{text}</Text>
      </Section>
    </View>
  );

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: CARD_INSET, paddingVertical: 12 },
  picture: { width: 280, height: 280, alignSelf: 'center' },
  names: { gap: 6, paddingHorizontal: 15 },
  name: { fontSize: 17, fontWeight: 'bold', color: Colors.white },
  foreignName: { fontSize: 13, color: Colors.gray9 },
  state: { backgroundColor: Colors.black },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.black252525 },
  priceCard: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  price: { fontSize: 20, color: Colors.golde9bd85 },
  section: { gap: 12, padding: 15 },
  heading: { fontSize: 15, fontWeight: 'bold', color: Colors.white },
  body: { fontSize: 14, lineHeight: 23, color: Colors.d1d1d1 },
});
