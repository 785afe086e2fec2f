import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, isIconName } from '@/components/ui/Iconfont';
import cabinet from '@/img/sp-cabin.png';
import { reach } from '@/platform/backend';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';

/** The raised round button in the centre of a tab bar. On iOS it is that tab's icon. */
export const RaisedIcon = ({ image }: { image?: string | null }) => (
  <View style={[styles.rim, !osIsAndroid && styles.asIcon]}>
    <View style={styles.button}>
      {image === 'icon-sp-cabin' || image?.includes('http') ? (
        <Image
          source={image === 'icon-sp-cabin' ? cabinet : { uri: reach(image) }}
          style={styles.picture}
          resizeMode="contain"
        />
      ) : (
        isIconName(image) && <Iconfont name={image} size={22} color={Colors.White} />
      )}
    </View>
  </View>
);

/** On Android it is a separate touch target above the bar. */
export const RaisedButton = ({
  image,
  label,
  onPress,
}: {
  image: string;
  label: string;
  onPress: () => void;
}) => (
  <Button
    style={[styles.overBar, { bottom: 24 + screen.bottomInset }]}
    activeOpacity={0.7}
    label={label}
    onPress={onPress}
  >
    <RaisedIcon image={image} />
  </Button>
);

const styles = StyleSheet.create({
  rim: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  asIcon: { position: 'absolute', bottom: 6 },
  button: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.PrimaryRed,
  },
  picture: { width: 22, height: 22 },
  overBar: { position: 'absolute', left: '50%', marginLeft: -22 },
});
