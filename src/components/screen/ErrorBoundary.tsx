import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { reportError } from '@/platform/reportError';
import { recordCrash, recoverFromCrash } from '@/store/crashRecovery';
import { Colors } from '@/theme/colors';

interface Props {
  onError?: () => void;
  /** Shows a retry button in place of the crashed content. */
  canRetry?: boolean;
  textColor?: string;
  children: ReactNode;
}

/** A render error, say from a broken record, unmounts only these children and not the whole app. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    reportError(error);
    recordCrash();
    this.props.onError?.();
  }

  private retry = () => {
    recoverFromCrash();
    this.setState({ failed: false });
  };

  override render() {
    const { children, canRetry, textColor } = this.props;
    if (!this.state.failed) return children;
    return canRetry ? <RetryButton onPress={this.retry} textColor={textColor} /> : null;
  }
}

export const RetryButton = ({
  onPress,
  textColor = Colors.Black3,
}: {
  onPress: () => void;
  textColor?: string;
}) => (
  <Button style={styles.retry} onPress={onPress}>
    <Text style={{ color: textColor }}>加载失败，点击重新加载</Text>
  </Button>
);

const styles = StyleSheet.create({ retry: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
