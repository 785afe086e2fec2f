/*
 * A form row for typing an image code, with the picture beside the field. The typed text belongs
 * to the parent, while the picture and its loading state come from the store. Pressing the picture
 * dispatches a request for another one; the row does not fetch the first by itself, so its page
 * must do that.
 */
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo, isCharOrNumStr, LoadDataStateCode } from '../../hkKitBarrel';
import { getImageCodeStartAction } from '../../store/verifyCode/actions';
import { FormRow } from '../form/formParts';

/**
 * The guard is handed on unchanged to the picture button, so the page decides which one applies.
 */
interface Props extends Pick<ButtonProps, 'guard'> {
  value: string;
  onChangeText: (code: string) => void;
}

export const ImageCodeRow = ({ value, onChangeText, guard }: Props) => {
  const dispatch = useDispatch();
  const { imageCode, getImageCodeState } = useAppSelector(state => state.hkRootStore.imageCodeStore);
  // Seen only while there is no picture: a spinner during loading, otherwise a short label. An
  // image code in the store takes precedence over both, even while a request runs.
  const placeholder =
    getImageCodeState === LoadDataStateCode.LoadingData ? (
      <ActivityIndicator color={ColorInfo.bgred} />
    ) : (
      <Text style={styles.missing}>验证码</Text>
    );
  // Input is limited to 4 characters, and text that fails isCharOrNumStr is not passed on. As the
  // value is controlled by the parent, the field then keeps its earlier content: after "a1", a
  // rejected change leaves "a1".
  return (
    <FormRow
      label="验证码"
      placeholder="图形验证码"
      maxLength={4}
      keyboardType="email-address"
      returnKeyType="done"
      value={value}
      onChangeText={text => isCharOrNumStr(text) && onChangeText(text)}
    >
      <Button
        guard={guard}
        style={styles.cell}
        label="换一张"
        onPress={() => dispatch(getImageCodeStartAction())}
      >
        {imageCode ? (
          <Image
            source={{ uri: `data:image/png;base64,${imageCode}` }}
            resizeMode="contain"
            style={styles.picture}
          />
        ) : (
          placeholder
        )}
      </Button>
    </FormRow>
  );
};

/**
 * The cell stretches to the row's height, so the area that reacts to a press is larger than the
 * picture.
 */
const styles = StyleSheet.create({
  cell: { width: 120, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 100, height: 35 },
  missing: { fontSize: 14, color: ColorInfo.gray9 },
});
