import { Image, StyleSheet } from 'react-native';
import cabinet from '../images/noScreenCabinet.png';

export const NoScreenCabinetPicture = () => <Image source={cabinet} style={styles.picture} />;

const styles = StyleSheet.create({
  picture: { width: 140, height: 200, alignSelf: 'center', marginVertical: 20 },
});
