import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { FooterRequestState } from '@/constants/enums';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  showFoot?: FooterRequestState;
  /** Retries the failed page. */
  refreshData?: () => void;
  /** Shows a text at the end of the list. */
  showNoDataTip?: boolean;
  /** The text for an empty list. */
  noDataTextTip?: string;
  indicatorColor?: string;
  footerTextColor?: string;
  /** An empty list also gets a line above and an icon. */
  showNoDataTipTopBorder?: boolean;
  noDataTipTopBorderColor?: string;
}

/** The footer of a paged list: more to come, loading, finished, empty or failed. */
export const ListFooter = ({ showFoot, refreshData, ...props }: Props) => {
  const { bgred, black3, black222, gray40 } = CommonStyle;
  const words = [styles.text, { color: props.footerTextColor || black3 }];

  switch (showFoot) {
    case FooterRequestState.INITIAL:
      return <Text style={words}>上拉加载更多</Text>;
    case FooterRequestState.REQUESTING:
      return (
        <View style={styles.loading}>
          <ActivityIndicator size="small" color={props.indicatorColor || bgred} />
          <Text style={[words, styles.besideSpinner]}>加载中，请稍后...</Text>
        </View>
      );
    case FooterRequestState.SUCCESS:
      return <Text style={words}>继续上拉加载更多</Text>;
    case FooterRequestState.NO_MORE_DATA:
      return props.showNoDataTip ? (
        <Text style={[styles.text, styles.end]}>~ 到底了 ~</Text>
      ) : (
        <View style={styles.gap} />
      );
    case FooterRequestState.NO_DATA: {
      const text = props.noDataTextTip || '暂无数据！';
      if (!props.showNoDataTipTopBorder) return <Text style={[words, styles.alone]}>{text}</Text>;
      const borderTopColor = props.noDataTipTopBorderColor || black222;
      return (
        <View style={[styles.column, styles.line, { borderTopColor }]}>
          <Iconfont name="icon-tip-full" size={50} color={gray40} style={styles.icon} />
          <Text style={[words, styles.belowIcon]}>{text}</Text>
        </View>
      );
    }
    case FooterRequestState.ERROR:
      return (
        <View style={styles.column}>
          <Text style={[words, styles.alone]}>抱歉! 获取数据失败,请点击重试下！</Text>
          <TextButton
            text="重新加载"
            style={styles.retryText}
            containerStyle={styles.retry}
            onPress={refreshData}
          />
        </View>
      );
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  text: { marginVertical: 20, fontSize: 14, textAlign: 'center' },
  loading: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  besideSpinner: { marginLeft: 5 },
  end: { color: CommonStyle.black9 },
  gap: { height: 5 },
  alone: { marginTop: 60 },
  column: { alignItems: 'center' },
  line: { borderTopWidth: 0.5 },
  icon: { marginTop: 60, marginBottom: 10 },
  belowIcon: { marginTop: 0 },
  retry: {
    marginBottom: 20,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: CommonStyle.bgred,
  },
  retryText: { color: CommonStyle.white, fontSize: 14, textAlign: 'center' },
});
