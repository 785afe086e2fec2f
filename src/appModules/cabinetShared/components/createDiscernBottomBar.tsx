import { StyleSheet, type TextStyle, View } from 'react-native';
import { Shutter } from '@/components/media/labelCamera/Shutter';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';

interface Props {
  buttonLeftVisible?: boolean;
  buttonLeftText?: string;
  onPressButtonLeft?: () => void;
  buttonRightVisible?: boolean;
  buttonRightText?: string;
  onPressButtonRight?: () => void;
  buttonTakePhotoVisible?: boolean;
  isTakingPhoto?: boolean;
  onTakingPhoto?: () => void;
}

/** The label camera's bottom bar in the colours of one cabinet app. */
export const createDiscernBottomBar = (backgroundColor: string, textStyle: TextStyle) =>
  function DiscernBottomBar({ buttonTakePhotoVisible = true, ...props }: Props) {
    const textButton = (text?: string, onPress?: () => void) => (
      <Button style={styles.button} activeOpacity={0.7} onPress={onPress}>
        <Text style={textStyle}>{text}</Text>
      </Button>
    );
    return (
      <View style={[styles.bar, { backgroundColor }]}>
        <View style={styles.left}>
          {props.buttonLeftVisible && textButton(props.buttonLeftText, props.onPressButtonLeft)}
        </View>
        {buttonTakePhotoVisible && (
          <Shutter isTakingPhoto={props.isTakingPhoto} onPress={props.onTakingPhoto} />
        )}
        <View style={styles.right}>
          {props.buttonRightVisible && textButton(props.buttonRightText, props.onPressButtonRight)}
        </View>
      </View>
    );
  };

const styles = StyleSheet.create({
  bar: { height: 65, flexDirection: 'row', alignItems: 'center' },
  left: { flex: 1, alignItems: 'flex-start' },
  right: { flex: 1, alignItems: 'flex-end' },
  button: { height: 65, paddingHorizontal: 25, justifyContent: 'center' },
});
