import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import account from '@/img/msg-account.png';
import promotion from '@/img/msg-act.png';
import article from '@/img/msg-article.png';
import recognition from '@/img/msg-shibie.png';
import adviser from '@/img/msg-taster.png';
import points from '@/img/msg-winepoints.png';
import logistics from '@/img/msg-wuliu.png';
import type { MessageCategory } from '@/store/message/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { MessageType } from './MessageType';

const { isNullStr } = ExtraUtil;

const fallbacks: Record<number, { title: string; icon: typeof account }> = {
  [MessageType.LOGISTICS]: { title: '交易物流', icon: logistics },
  [MessageType.ACTIVITY]: { title: '优惠促销', icon: promotion },
  [MessageType.ADVISER]: { title: '专属品酒师', icon: adviser },
  [MessageType.RECOGNITION]: { title: '人工识别', icon: recognition },
  [MessageType.POINTS]: { title: '积分助手', icon: points },
  [MessageType.ACCOUNT]: { title: '账户通知', icon: account },
  [MessageType.ARTICLE]: { title: '好文推荐', icon: article },
  [MessageType.FUTURES]: { title: '期酒推荐', icon: promotion },
};

const getIconInfoByType = (type: number) => fallbacks[type] ?? { title: '推荐', icon: promotion };

interface Props {
  entry: MessageCategory;
  onPress: (type: number, title: string) => void;
}

export const MessageTypeRow = ({ entry, onPress }: Props) => {
  const { Type, IconUrl, UnReadCount, Description } = entry;
  const fallback = getIconInfoByType(Type);
  const title = isNullStr(entry.Title) ? fallback.title : entry.Title;
  return (
    <Button guard="main" style={styles.row} onPress={() => onPress(Type, title)}>
      <View style={[styles.square, { backgroundColor: entry.IconColor || CommonStyle.bgred }]}>
        {typeof IconUrl !== 'string' || isNullStr(IconUrl) ? (
          <Image source={fallback.icon} style={styles.icon} />
        ) : (
          <Picture
            source={IconUrl}
            placeholderColor="transparent"
            style={Type === MessageType.ADVISER ? styles.photo : styles.icon}
          />
        )}
        {UnReadCount > 0 && (
          <View style={styles.badge} aria-label={`${UnReadCount}条未读`}>
            <Text style={styles.count}>{UnReadCount}</Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {!isNullStr(entry.Date) && <Text style={styles.date}>{entry.Date}</Text>}
        </View>
        <Text numberOfLines={1} style={styles.description}>
          {isNullStr(Description) ? '暂无最新消息' : Description}
        </Text>
      </View>
    </Button>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, backgroundColor: CommonStyle.white },
  square: { ...centred, width: 48, height: 48, borderRadius: 10 },
  icon: { width: 28, height: 28 },
  photo: { width: 48, height: 48, borderRadius: 10, overflow: 'hidden' },
  badge: {
    ...centred,
    position: 'absolute',
    top: -7,
    right: -7,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: CommonStyle.white,
    backgroundColor: CommonStyle.bgred,
  },
  count: { fontSize: 11, color: CommonStyle.white },
  texts: {
    flex: 1,
    marginLeft: 14,
    paddingVertical: 17,
    paddingRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 16 },
  date: { fontSize: 12, color: CommonStyle.black9 },
  description: { marginTop: 6, fontSize: 13, color: CommonStyle.black9 },
});
