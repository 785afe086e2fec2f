import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { CommonStyle } from '@/theme/CommonStyle';

export const LoadingState = ({ text = '加载中...' }: { text?: string }) => (
  <View style={styles.state}>
    <ActivityIndicator color={CommonStyle.bgred} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

interface FailedStateProps {
  text?: string;
  /** Small print below the text. */
  detail?: string;
  retryText?: string;
  /** Leave it out when trying again can't help, as with missing route params. */
  onRetry?: () => void;
}

export const FailedState = ({
  text = '加载失败',
  detail,
  retryText = '重新加载',
  onRetry,
}: FailedStateProps) => (
  <View style={styles.state}>
    <Iconfont name="icon-load-failed" size={64} color={CommonStyle.grayC8} />
    <Text style={styles.text}>{text}</Text>
    {!!detail && <Text style={styles.detail}>{detail}</Text>}
    {onRetry && (
      <TextButton text={retryText} style={styles.retryText} containerStyle={styles.retry} onPress={onRetry} />
    )}
  </View>
);

export const EmptyState = ({ text = '暂无数据' }: { text?: string }) => (
  <View style={styles.state}>
    <Iconfont name="icon-prompt" size={64} color={CommonStyle.grayC8} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  text: { marginTop: 14, fontSize: 14, color: CommonStyle.black6, textAlign: 'center' },
  detail: { marginTop: 10, fontSize: 12, color: CommonStyle.graybbb, textAlign: 'center' },
  retry: {
    marginTop: 20,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: CommonStyle.bgred,
  },
  retryText: { fontSize: 14, color: CommonStyle.white },
});
