import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import type { ConditionValue, FilterCondition } from '../../store/filter/types';

export interface SeriesProps {
  topicCategory?: readonly FilterCondition[] | null;
  /** -1 for none. */
  checkedIndex?: number;
  onSelect?: (searchCondition: ConditionValue, index: number) => void;
}

export const SeriesDropdown = ({ topicCategory, checkedIndex = -1, onSelect }: SeriesProps) => {
  const face = useRef<View>(null);
  const menu = useRef<ModalBoxHandle>(null);
  const [top, setTop] = useState(0);
  const open = () =>
    face.current?.measureInWindow((_x, y, _width, height) => {
      setTop(y + height);
      menu.current?.open();
    });
  return (
    <View ref={face} style={styles.cell} collapsable={false}>
      <Button style={styles.face} disabled={!topicCategory?.length} onPress={open}>
        <Iconfont name="icon-filter" size={16} color={ColorInfo.black3} />
        <Text style={styles.title} numberOfLines={1}>
          {topicCategory?.[checkedIndex]?.title ?? '酒庄系列'}
        </Text>
      </Button>
      <ModalBox
        ref={menu}
        coverScreen
        duration={0}
        backdropColor={ColorInfo.transparent}
        style={[styles.menu, { top }]}
      >
        <ScrollView>
          {topicCategory?.map(({ title, searchCondition }, index) => (
            <TextButton
              key={searchCondition}
              text={title}
              containerStyle={styles.option}
              style={[styles.optionText, index === checkedIndex && styles.checked]}
              onPress={() => {
                menu.current?.close();
                onSelect?.(searchCondition, index);
              }}
            />
          ))}
        </ScrollView>
      </ModalBox>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { flexGrow: 1.5, maxWidth: 150 },
  face: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  title: { flexShrink: 1, fontSize: 14, color: ColorInfo.black3 },
  menu: {
    position: 'absolute',
    right: 6,
    width: 160,
    maxHeight: 260,
    borderWidth: 1,
    borderColor: ColorInfo.grayD8,
    backgroundColor: ColorInfo.white,
  },
  option: { padding: 11 },
  optionText: { fontSize: 12, color: ColorInfo.black3 },
  checked: { color: ColorInfo.bgred },
});
