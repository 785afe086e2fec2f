/*
 * Draws one message as a date row and, below it, a card that can be pressed. The message's type
 * picks the card from `cards`, with `BannerCard` for types not listed there. The cards are built
 * from `Line`, which leaves out missing texts, so each of them copes with partly filled messages.
 * A message with nothing to show gets a placeholder text in place of its card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { MessageRecord } from '@/store/message/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { MessageType } from './MessageType';

interface Props {
  item: MessageRecord;
  onPress: (message: MessageRecord) => void;
}

/** One message: its date, and a card laid out by its type. */
export const MessageItemView = ({ item, onPress }: Props) => {
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Card = cards[item.Type] ?? BannerCard;
  // An `ADVISER` message shows its date row only, without a card to press. The red dot for unread
  // messages is drawn even when the date is missing.
  return (
    <View style={styles.message}>
      <View style={styles.dateRow}>
        {!item.IsRead && <View style={styles.unread} aria-label="未读" />}
        {!ExtraUtil.isNullStr(item.Date) && <Text style={styles.date}>{item.Date}</Text>}
      </View>
      {item.Type !== MessageType.ADVISER && (
        <Button guard="main" style={styles.card} onPress={() => onPress(item)}>
          {hasContent(item) ? <Card {...item} /> : <Text style={styles.body}>暂无内容</Text>}
        </Button>
      )}
    </View>
  );
};

/**
 * Only the first picture counts. `HitCount` and `Url` don't, so a message with nothing else gets
 * the placeholder, though it can still be pressed.
 */
const hasContent = ({ Title, SubTitle, Description, PictureUrls }: MessageRecord) =>
  [Title, SubTitle, Description, PictureUrls?.[0]].some(field => !ExtraUtil.isNullStr(field));

/**
 * Serves two types, logistics and account. Without a picture the description takes the whole row.
 */
const NoticeCard = ({ Title, Description, PictureUrls }: MessageRecord) => (
  <>
    <Line style={styles.title} text={Title} lines={1} />
    <View style={styles.row}>
      {!!PictureUrls?.[0] && <Picture source={PictureUrls[0]} fit="contain" style={styles.thumbnail} />}
      <Line style={[styles.body, styles.fill]} text={Description} />
    </View>
  </>
);

/**
 * The thumbnail's box stays when there is no picture, so the texts start at the same place in each
 * such card. The subtitle is cut to one line when the message has a `Url`, otherwise to two.
 */
const RecognitionCard = ({ Title, SubTitle, Description, PictureUrls, Url }: MessageRecord) => (
  <View style={styles.row}>
    <View style={styles.thumbnail}>
      {!!PictureUrls?.[0] && <Picture source={PictureUrls[0]} fit="contain" style={styles.thumbnail} />}
    </View>
    <View style={styles.column}>
      <Line style={styles.title} text={Title} lines={1} />
      <Line style={styles.body} text={SubTitle} lines={Url ? 1 : 2} />
      <Line style={styles.body} text={Description} />
    </View>
  </View>
);

/**
 * The description stands in large red type in a column 80 wide, and is cut to one line there.
 */
const PointsCard = ({ Title, SubTitle, Description }: MessageRecord) => (
  <View style={[styles.row, styles.centred]}>
    <Line style={styles.points} text={Description} lines={1} />
    <View style={styles.column}>
      <Line style={styles.title} text={Title} lines={1} />
      <Line style={styles.body} text={SubTitle} lines={1} />
    </View>
  </View>
);

/**
 * Two layouts share the title and the view count, which are built first and placed by the branch
 * that is taken.
 */
const ArticleCard = ({ Title, Description, PictureUrls, HitCount }: MessageRecord) => {
  const title = <Line style={styles.title} text={Title} lines={2} />;
  // A missing count turns into NaN, and NaN > 0 is false, so neither a missing count nor 0 shows.
  const views = Number(HitCount) > 0 && <Text style={styles.views}>浏览次数：{HitCount}</Text>;
  // Any number of pictures but three puts the text beside the first one; with two pictures the
  // second isn't shown, and with an empty list the text stands alone. Three pictures go below the
  // title in equal widths. A message without a picture list also takes that path, with an empty
  // row and no description.
  if (PictureUrls && PictureUrls.length !== 3)
    return (
      <View style={styles.row}>
        <View style={styles.column}>
          {title}
          <Line style={styles.body} text={Description} lines={3} />
          {views}
        </View>
        {!!PictureUrls[0] && <Picture source={PictureUrls[0]} style={styles.sidePicture} />}
      </View>
    );
  return (
    <>
      {title}
      <View style={styles.row}>
        {PictureUrls?.map((url, index) => (
          <Picture key={index} source={url} style={styles.rowPicture} />
        ))}
      </View>
      {views}
    </>
  );
};

/**
 * Also the fallback for unknown types, so it relies on the common fields alone.
 */
const BannerCard = ({ Title, Description, PictureUrls }: MessageRecord) => (
  <>
    {!!PictureUrls?.[0] && <Picture source={PictureUrls[0]} style={styles.banner} />}
    <Line style={[styles.title, styles.bold]} text={Title} lines={1} />
    <Line style={styles.body} text={Description} />
  </>
);

/**
 * This object is built as the module loads, so it must stay below the cards it names: a `const`
 * can't be read before its own line has run. `MessageItemView` may stand above it because it reads
 * the table only when it renders.
 */
const cards: Record<number, (message: MessageRecord) => ReactNode> = {
  [MessageType.LOGISTICS]: NoticeCard,
  [MessageType.RECOGNITION]: RecognitionCard,
  [MessageType.POINTS]: PointsCard,
  [MessageType.ACCOUNT]: NoticeCard,
  [MessageType.ARTICLE]: ArticleCard,
};

/**
 * Returns false for a missing text, so no empty element takes up a gap in the row or column.
 * Without `lines` the text isn't cut.
 */
const Line = ({ text, lines, style }: { text?: string; lines?: number; style: object }) =>
  !ExtraUtil.isNullStr(text) && (
    <Text style={style} numberOfLines={lines}>
      {text}
    </Text>
  );

/**
 * The card's padding, and the negative margin by which the banner cancels it to reach the card's
 * edges. One constant keeps the two equal.
 */
const PADDING = 12;

/**
 * The card's hidden overflow also rounds the upper corners of a banner, which has no radius of its
 * own. The banner's height is 0.467 of its width: 340 wide gives about 159.
 */
const styles = StyleSheet.create({
  message: { paddingHorizontal: 10 },
  dateRow: {
    height: 50,
    paddingTop: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  unread: { width: 7, height: 7, marginRight: 6, borderRadius: 4, backgroundColor: CommonStyle.bgred },
  date: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    color: CommonStyle.white,
    backgroundColor: CommonStyle.graybbb,
  },
  card: { gap: 8, padding: PADDING, borderRadius: 8, overflow: 'hidden', backgroundColor: CommonStyle.white },
  row: { flexDirection: 'row', gap: 10 },
  centred: { alignItems: 'center' },
  column: { flex: 1, gap: 6 },
  fill: { flex: 1 },
  title: { fontSize: 15, lineHeight: 21 },
  bold: { fontWeight: 'bold' },
  body: { fontSize: 13, lineHeight: 19, color: CommonStyle.black6 },
  views: { fontSize: 12, color: CommonStyle.black9 },
  points: { width: 80, fontSize: 22, textAlign: 'center', color: CommonStyle.bgred },
  thumbnail: { width: 80, height: 80, borderRadius: 4, backgroundColor: CommonStyle.bggray },
  sidePicture: { width: 100, height: 80, borderRadius: 4 },
  rowPicture: { flex: 1, height: 90, borderRadius: 4 },
  banner: { marginTop: -PADDING, marginHorizontal: -PADDING, marginBottom: 4, aspectRatio: 1 / 0.467 },
});
