import { Component } from 'react';
import {
  ActivityIndicator,
  Dimensions,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

interface Props {
  size?: number;
  opacity?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** A spinner box with a caption. It covers its parent: put it in the page's `overlay`. */
export class LoadingModal extends Component<Props> {
  override state = { visible: false, text: '加载中', touchDisable: false, androidBack: false };

  /** Without a text the previous caption stays. The two flags block taps and the back button. */
  open = (text?: string, callback?: () => void, touchDisable = false, androidBack = false) =>
    this.setState({ visible: true, text: text || this.state.text, touchDisable, androidBack }, callback);

  close = (callback?: () => void) => this.setState({ visible: false }, callback);

  getVisible = () => this.state.visible;

  override render() {
    const { visible, text, touchDisable, androidBack } = this.state;
    const { size = Dimensions.get('window').width * 0.35, opacity = 0.65, textStyle } = this.props;
    if (!visible) return null;
    return (
      <View style={[StyleSheet.absoluteFill, styles.cover]} pointerEvents={touchDisable ? 'auto' : 'none'}>
        {androidBack && <IgnoreBackButton />}
        <View style={[styles.box, { width: size, height: size, borderRadius: size * 0.05, opacity }]}>
          <ActivityIndicator size="large" color={ColorInfo.white} />
          <Text style={[styles.text, textStyle]}>{text}</Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', zIndex: 999 },
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: ColorInfo.black },
  text: { marginTop: 6, fontSize: 15, color: ColorInfo.white, textAlign: 'center' },
});
