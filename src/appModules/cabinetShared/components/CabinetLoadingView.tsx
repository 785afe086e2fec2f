import { Component } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { Colors } from '@/theme/colors';

/** Blocks the page during a request. Put it in the page's `overlay` and open it by reference. */
export class CabinetLoadingView extends Component<{ style?: StyleProp<ViewStyle> }, { text: string }> {
  override state = { text: '' };

  /** Does nothing without a text. */
  open(text?: string) {
    if (text) this.setState({ text });
  }

  close() {
    this.setState({ text: '' });
  }

  getVisible() {
    return this.state.text !== '';
  }

  override render() {
    if (!this.getVisible()) return null;
    return (
      <View style={[StyleSheet.absoluteFill, styles.mask]}>
        <View style={[styles.box, this.props.style]}>
          <ActivityIndicator size="large" color={Colors.White} />
          <Text style={styles.text}>{this.state.text}</Text>
        </View>
      </View>
    );
  }
}

const SIDE = DeviceInfo.WINDOW_WIDTH * 0.35;

const styles = StyleSheet.create({
  mask: {
    zIndex: 999,
    elevation: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.MASK,
  },
  box: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE * 0.05,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.MASK_75,
  },
  text: { marginTop: 8, fontSize: 15, color: Colors.White, textAlign: 'center' },
});
