import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/VirCabinetColors';
import type { GradeRow } from './gradeRows';

const COLLAPSED_ROWS = 6;

export const GradeList = ({ rows }: { rows: GradeRow[] }) => {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      {(isExpanded ? rows : rows.slice(0, COLLAPSED_ROWS)).map(({ text, grade, vintage }, index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.text}>
            {text}
            <Text style={styles.grade}>{grade}</Text>
          </Text>
          <Text style={styles.aside}>{vintage}</Text>
        </View>
      ))}
      {rows.length > COLLAPSED_ROWS && (
        <Button style={styles.toggle} hitSlop={10} onPress={() => setIsExpanded(!isExpanded)}>
          <Text style={styles.aside}>{isExpanded ? '收起' : '展开更多'}</Text>
          <Iconfont
            name={isExpanded ? 'icon-arrow-up-small' : 'icon-arrow-down-small'}
            size={14}
            color={Colors.gray9}
          />
        </Button>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 14, color: Colors.d1d1d1 },
  grade: { color: Colors.redE84026 },
  aside: { fontSize: 13, color: Colors.gray9 },
  toggle: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 2 },
});
