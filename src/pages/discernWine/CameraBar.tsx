import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Shutter } from '@/components/media/labelCamera/Shutter';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import backIcon from './images/btn_discern_home_back.png';
import recordsIcon from './images/btn_discern_home_history_search.png';
import albumIcon from './images/btn_discern_home_pictures.png';
import searchIcon from './images/btn_discern_home_wordsearch.png';

interface Props {
  unreadCount: number;
  isTakingPhoto: boolean;
  onBack(): void;
  onRecords(): void;
  onShutter(): void;
  onSearch(): void;
  onAlbum(): void;
}

export const CameraBar = ({ unreadCount, ...props }: Props) => (
  <View style={styles.bar}>
    <Cell text="返回" icon={backIcon} onPress={props.onBack} />
    <Cell text="记录" icon={recordsIcon} onPress={props.onRecords}>
      {unreadCount > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{unreadCount}</Text>
        </View>
      )}
    </Cell>
    <View style={styles.cell}>
      <Shutter isTakingPhoto={props.isTakingPhoto} onPress={props.onShutter} />
    </View>
    <Cell text="搜索" icon={searchIcon} onPress={props.onSearch} />
    <Cell text="相册" icon={albumIcon} onPress={props.onAlbum} />
  </View>
);

const Cell = (props: { text: string; icon: ImageSourcePropType; onPress(): void; children?: ReactNode }) => (
  <Button guard="main" style={styles.cell} onPress={props.onPress}>
    <Image source={props.icon} style={styles.icon} />
    <Text style={styles.text}>{props.text}</Text>
    {props.children}
  </Button>
);

const styles = StyleSheet.create({
  bar: { height: 80, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  text: { marginTop: 4, fontSize: 12, color: CommonStyle.white },
  badge: {
    position: 'absolute',
    top: 10,
    right: 14,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.white,
  },
  badgeText: { fontSize: 10, color: CommonStyle.bgred },
});
