import { Image, StyleSheet } from 'react-native';
import unticked from '@/img/goux1.png';
import ticked from '@/img/goux2.png';

export const Tick = ({ selected }: { selected: boolean }) => (
  <Image source={selected ? ticked : unticked} style={styles.tick} />
);

const styles = StyleSheet.create({ tick: { width: 20, height: 20 } });
