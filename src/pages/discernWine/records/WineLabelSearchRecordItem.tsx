import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { WineLabelRecord } from '@/store/wineLabelSearchRecord/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Tick } from './Tick';

export const isRecognised = ({ State }: WineLabelRecord) => Number(State) === 1;

interface Props {
  item: WineLabelRecord;
  isEnableEdit: boolean;
  itemIsSelected: boolean;
  onSelect(item: WineLabelRecord): void;
  onOpen(item: WineLabelRecord): void;
}

export const WineLabelSearchRecordItem = ({
  item,
  isEnableEdit,
  itemIsSelected,
  onSelect,
  onOpen,
}: Props) => (
  <Button
    role={isEnableEdit ? 'checkbox' : 'button'}
    aria-checked={isEnableEdit ? itemIsSelected : undefined}
    guard={isEnableEdit ? undefined : 'main'}
    style={styles.row}
    onPress={() => (isEnableEdit ? onSelect(item) : onOpen(item))}
  >
    {isEnableEdit && <Tick selected={itemIsSelected} />}
    {ExtraUtil.isHttpStartUrl(item.PictureUrl) && (
      <Picture source={item.PictureUrl} fit="cover" style={styles.picture} />
    )}
    <View style={styles.texts}>
      <View style={styles.titleLine}>
        {isRecognised(item) && !item.IsRead && <View aria-label="未读" style={styles.dot} />}
        <Text numberOfLines={item.RightUrl ? 1 : 2} style={styles.title}>
          {item.Title}
        </Text>
      </View>
      {!!item.EnTitle && (
        <Text numberOfLines={2} style={styles.foreignName}>
          {item.EnTitle}
        </Text>
      )}
      {!!item.IsArtificialRecognition && <Text style={styles.tag}>人工识别</Text>}
      <Text numberOfLines={1} style={styles.time}>
        {item.CreateTimeStr}
      </Text>
    </View>
  </Button>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: CommonStyle.lineColor,
    backgroundColor: CommonStyle.white,
  },
  picture: { width: 68, height: 90, borderRadius: 3 },
  texts: { flex: 1, gap: 5 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: CommonStyle.bgred },
  title: { flex: 1, fontSize: 15, color: CommonStyle.black3 },
  foreignName: { fontSize: 13, color: CommonStyle.black6 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: CommonStyle.bgred,
    fontSize: 10,
    lineHeight: 15,
    color: CommonStyle.bgred,
  },
  time: { fontSize: 12, color: CommonStyle.black9 },
});
