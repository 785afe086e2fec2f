import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { SelectionMark } from '../../components/SelectionMark';
import { WinePicture } from '../../components/WinePicture';
import { WineLines } from '../../components/wineInput/WineLines';
import { Colors } from '../../constants/CabinetColors';

interface Props extends ComponentProps<typeof WineLines> {
  picture?: string | null;
  /** Also under the placeholder. */
  alwaysShowsCaption?: boolean;
  isSelected: boolean;
  onPress: () => void;
  onShowImage: (uri: string) => void;
  children?: ReactNode;
}

/** A catalogue wine to pick. */
export const CandidateRow = ({ wine, details, picture, isSelected, ...props }: Props) => (
  <Button role="radio" aria-checked={isSelected} style={styles.row} onPress={props.onPress}>
    <SelectionMark isSelected={isSelected} />
    <Button guard="main" onPress={picture ? () => props.onShowImage(picture) : props.onPress}>
      <WinePicture uri={picture} style={styles.picture} />
      {(!!picture || props.alwaysShowsCaption) && <Text style={styles.caption}>点击查看大图</Text>}
    </Button>
    <View style={styles.lines}>
      <WineLines wine={wine} details={details} />
      {props.children}
    </View>
  </Button>
);

const PICTURE = DeviceInfo.WINDOW_WIDTH / 4;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 15 },
  picture: { width: PICTURE, height: PICTURE },
  caption: { marginTop: 6, fontSize: 11, color: Colors.gray78, textAlign: 'center' },
  lines: { flex: 1 },
});
