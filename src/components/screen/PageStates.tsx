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

/** Leave `onRetry` out when trying again can't help, as with missing route params. */
export const FailedState = ({ text = '加载失败', onRetry }: { text?: string; onRetry?: () => void }) => (
  <View style={styles.state}>
    <Iconfont name="icon-load-failed" size={64} color={CommonStyle.grayC8} />
    <Text style={styles.text}>{text}</Text>
    {onRetry && (
      <TextButton text="重新加载" style={styles.retryText} containerStyle={styles.retry} onPress={onRetry} />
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
  retry: {
    marginTop: 20,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: CommonStyle.bgred,
  },
  retryText: { fontSize: 14, color: CommonStyle.white },
});
