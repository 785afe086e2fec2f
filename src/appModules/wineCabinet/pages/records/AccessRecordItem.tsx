import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { WineItem } from '../../components/WineItem';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetNavigation } from '../../params';
import { AccessRecordActions } from '../../store/accessRecord/actions';
import type { AccessLogDay } from '../../store/api/records';

interface Props {
  item: AccessLogDay;
  isFirst: boolean;
  customNavigation: CabinetNavigation;
  /** Notes that couldn't be saved, by day. The page keeps them, because rows are recycled. */
  unsavedNotes: Map<AccessLogDay['logDate'], string>;
  showLogContentEditingCallFn: (isEditing: boolean) => void;
}

const STORED = 1;

/** One day of the records, with its note. */
export const AccessRecordItem = ({
  item,
  isFirst,
  customNavigation,
  unsavedNotes,
  showLogContentEditingCallFn,
}: Props) => {
  const dispatch = useDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [draft, setDraft] = useState('');
  // Leaving the field and pressing "完成" come together, and must save once.
  const isUnsaved = useRef(false);
  const field = useRef<TextInputHandle>(null);
  const note = ExtraUtil.isNullStr(item.logContent) ? '' : item.logContent;
  const accesses = item.accesses ?? [];

  useEffect(() => {
    if (!isEditing) return;
    showLogContentEditingCallFn(true);
    const timer = setTimeout(() => field.current?.focus(), 200);
    return () => {
      clearTimeout(timer);
      showLogContentEditingCallFn(false);
    };
  }, [isEditing, showLogContentEditingCallFn]);

  const edit = () => {
    isUnsaved.current = true;
    setDraft(unsavedNotes.get(item.logDate) ?? note);
    setIsEditing(true);
  };

  const save = () => {
    if (!isUnsaved.current) return;
    isUnsaved.current = false;
    const { id, logDate } = item;
    const content = draft.trim();
    keyboard.dismiss();
    setIsEditing(false);
    unsavedNotes.delete(logDate);
    dispatch(AccessRecordActions.SetLogContent(item, content));
    dispatch(
      AccessRecordActions.UpdateAccessLog_RequestStart({ id, content, logDate }, undefined, text => {
        unsavedNotes.set(logDate, content);
        dispatch(AccessRecordActions.SetLogContent(item, note));
        NoticeUtil.showNoticeToast({ type: 'warn', text });
      }),
    );
  };

  const line = accesses.length > 0 ? note : item.noticeText;
  return (
    <View style={[styles.day, isFirst && styles.first]} testID="record-day">
      <View style={styles.header}>
        <View style={styles.dot} />
        <Text style={styles.date}>{item.logDateStr}</Text>
        {accesses.length > 0 && (
          // Two buttons, so that the press that ends an edit can't start the next one.
          // An open calendar closes: without the guard a double tap would open the wine that moves under the finger.
          <Button
            key={String(isEditing)}
            guard={isEditing ? undefined : 'main'}
            style={styles.noteButton}
            onPress={isEditing ? save : edit}
          >
            {!isEditing && <Iconfont name="icon-pen" size={13} color={Colors.gold} />}
            <Text style={styles.noteButtonText}>{isEditing ? '完成' : '记事'}</Text>
          </Button>
        )}
      </View>
      <View style={styles.body}>
        {isEditing ? (
          <TextInput
            ref={field}
            value={draft}
            maxLength={30}
            placeholder="请输入记事内容"
            placeholderTextColor={Colors.gray78}
            returnKeyType="done"
            returnKeyLabel="完成"
            style={styles.field}
            onChangeText={setDraft}
            onBlur={save}
          />
        ) : (
          !!line && (
            <Text style={styles.note} numberOfLines={1}>
              {line}
            </Text>
          )
        )}
        {accesses.map((access, index) => (
          <View key={index} style={styles.access}>
            <View style={styles.operation}>
              <View style={[styles.badge, access.operationType === STORED && styles.stored]}>
                <Text style={styles.badgeText}>{access.operationType === STORED ? '存' : '取'}</Text>
              </View>
              <Text style={styles.count}>{access.count ?? 0}瓶</Text>
            </View>
            <WineItem
              item={access}
              customNavigation={customNavigation}
              priceVisible={false}
              wineCountVisible={false}
              nameNumberOfLines={2}
              nameEnNumberOfLines={2}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  day: { paddingLeft: 15 },
  first: { paddingTop: 10 },
  header: { height: 36, flexDirection: 'row', alignItems: 'center' },
  dot: { width: 9, height: 9, marginRight: 11, borderRadius: 4.5, backgroundColor: Colors.gray78 },
  date: { flex: 1, fontSize: 15, fontWeight: 'bold', color: Colors.whiteD1 },
  noteButton: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 15 },
  noteButtonText: { fontSize: 13, color: Colors.gold },
  body: {
    marginLeft: 4,
    paddingLeft: 15,
    paddingBottom: 6,
    borderLeftWidth: 1,
    borderLeftColor: Colors.balck2e,
  },
  field: {
    height: 34,
    marginRight: 15,
    paddingHorizontal: 10,
    borderRadius: 3,
    fontSize: 13,
    color: Colors.whiteD1,
    backgroundColor: Colors.black25,
  },
  note: { paddingVertical: 6, paddingRight: 15, fontSize: 13, color: Colors.gray78 },
  access: { flexDirection: 'row', alignItems: 'center' },
  operation: { width: 34, alignItems: 'center', gap: 5 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray9,
  },
  stored: { backgroundColor: Colors.gold },
  badgeText: { fontSize: 12, color: Colors.black },
  count: { fontSize: 12, color: Colors.gray78 },
});
