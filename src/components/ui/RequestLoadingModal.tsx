import { useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { onBackButton } from '@/platform/backButton';
import { Colors } from '@/theme/colors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Text } from './Text';
import { TextButton } from './TextButton';

interface Props {
  visible?: boolean;
  /** The spinner's colour. */
  color?: string;
  size?: 'small' | 'large';
  loadingWidth?: number;
  loadingHeight?: number;
  loadingBgColor?: string;
  loadingText?: string;
  loadingTextStyle?: StyleProp<TextStyle>;
  /** Shows a cancel button. */
  closeText?: string | null;
  onRequestCancel?: () => void;
  overlayColor?: string;
  /** Android's back button, which does nothing else while the box shows. */
  onRequestClose?: () => void;
}

/**
 * Covers its page while a long request runs. It isn't a native modal: an iPhone drops one that opens while another
 * native page, as the album, is still closing.
 */
export const RequestLoadingModal = (props: Props) => {
  const visible = useIsFocused() && !!props.visible;
  const side = useWindowDimensions().width / 2.5;
  const close = useRef(props.onRequestClose);
  close.current = props.onRequestClose;
  useEffect(() => {
    if (!visible) return;
    const back = onBackButton(() => {
      close.current?.();
      return true;
    });
    return () => back.remove();
  }, [visible]);

  const box = {
    width: props.loadingWidth || side,
    height: props.loadingHeight || side,
    backgroundColor: props.loadingBgColor || Colors.MASK_25,
  };
  if (!visible) return null;
  return (
    <View
      // Without this phones leave out a transparent view, and taps reach the page.
      collapsable={false}
      accessibilityViewIsModal
      style={[styles.layer, { backgroundColor: props.overlayColor || Colors.MASK }]}
    >
      <View style={[styles.box, box]}>
        <ActivityIndicator size={props.size} color={props.color || Colors.White} />
        <Text style={[styles.text, props.loadingTextStyle]}>{props.loadingText || '数据加载中...'}</Text>
        {!ExtraUtil.isNullStr(props.closeText) && (
          <TextButton
            text={props.closeText}
            style={styles.cancelText}
            containerStyle={styles.cancel}
            onPress={props.onRequestCancel}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: { borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 15, color: Colors.GrayFC, textAlign: 'center' },
  cancel: { marginTop: 25, paddingHorizontal: 15 },
  cancelText: { color: Colors.GrayFC, textAlign: 'center' },
});
