/*
 * Shows a channel's series as round icons in a swipeable row and reports the pressed one to its
 * parent. Topics are cut into groups of four, and each group fills one carousel page as wide as
 * the window. It keeps no state of its own.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Text } from '@/components/ui/Text';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { getTopicIconData } from '../../data/topicIcons';
import { ColorInfo } from '../../hkKitBarrel';
import type { HKTopicCategory } from '../../store/home/types';

/**
 * Sets both the carousel height and the height of a page inside it, so the two cannot drift apart.
 */
export const TOPIC_ROW_HEIGHT = 90;

interface Props {
  topics: HKTopicCategory[];
  /**
   * Receives undefined for a topic whose id is null or missing, so a handler must cope with a
   * press that names no series.
   */
  onPressTopic: (topicCategory?: number) => void;
}

/** The series of a channel, four to a page. */
export const TopicIconRow = ({ topics, onPressTopic }: Props) => {
  // Read before the early return because hooks must run on each render. Six topics give pages of
  // four and two; cells are a quarter of the page wide, so in a window 400 wide each takes 100 and
  // the last two stay at the left.
  const { width } = useWindowDimensions();
  if (!topics.length) return null;
  return (
    <Carousel height={TOPIC_ROW_HEIGHT} loop={false} style={styles.row}>
      {ArrayUtil.chunkArray(topics, 4).map((cells, page) => (
        <View key={page} style={[styles.page, { width }]}>
          {cells.map(({ id, topicCategoryName, mobileIco }, index) => {
            // The circle's colour and the picture both come from this one lookup by mobileIco.
            const { backgroundColor, picFile } = getTopicIconData(mobileIco);
            return (
              <Button
                key={index}
                style={styles.cell}
                guard="hk"
                onPress={() => onPressTopic(id ?? undefined)}
              >
                <View style={[styles.circle, { backgroundColor }]}>
                  <Image source={picFile} style={styles.icon} />
                </View>
                <Text style={styles.name} numberOfLines={1}>
                  {topicCategoryName}
                </Text>
              </Button>
            );
          })}
        </View>
      ))}
    </Carousel>
  );
};

/**
 * The corner radius of 20 is half the circle's side of 40, and the 25 wide icon is centred in it.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: ColorInfo.white },
  page: { height: TOPIC_ROW_HEIGHT, flexDirection: 'row' },
  cell: { width: '25%', alignItems: 'center', paddingTop: 15, paddingHorizontal: 4 },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  name: { marginTop: 3, fontSize: 12, color: ColorInfo.black3 },
});
