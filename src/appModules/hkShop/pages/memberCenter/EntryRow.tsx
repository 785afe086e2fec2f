import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

interface Props {
  glyph?: IconName;
  title: string;
  intro?: string;
  onPress: () => void;
}

export const EntryRow = ({ glyph, title, intro, onPress }: Props) => (
  <Button guard="hk" style={styles.row} onPress={onPress}>
    {!!glyph && <Iconfont name={glyph} color={ColorInfo.gray6} />}
    <Text style={styles.title}>{title}</Text>
    {!!intro && <Text style={styles.intro}>{intro}</Text>}
    <Iconfont name="icon-arrow-right" size={16} color={ColorInfo.grayb} />
  </Button>
);

const styles = StyleSheet.create({
  row: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  title: { flex: 1, fontSize: 15 },
  intro: { fontSize: 12, color: ColorInfo.gray9 },
});
