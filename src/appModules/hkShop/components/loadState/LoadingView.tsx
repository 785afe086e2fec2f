import { Component } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ColorInfo } from '@/theme/hkColors';

interface Props {
  backgroundColor?: string;
  size?: 'small' | 'large';
  color?: string;
}

/** A spinner that covers its parent and blocks its taps. */
export class LoadingView extends Component<Props, { showLoading: boolean }> {
  override state = { showLoading: false };

  showLoading = (callback?: () => void) => this.setState({ showLoading: true }, callback);
  hindLoading = (callback?: () => void) => this.setState({ showLoading: false }, callback);
  isShowing = () => this.state.showLoading;

  override render() {
    const { backgroundColor = ColorInfo.transparent, size = 'small', color = ColorInfo.bgred } = this.props;
    if (!this.state.showLoading) return null;
    return (
      // Without `pointerEvents` phones leave out a transparent view, and taps reach what is below.
      <View pointerEvents="box-only" style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor }]}>
        <ActivityIndicator size={size} color={color} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } });
