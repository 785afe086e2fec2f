import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { RequestState } from '../enums';

interface Props {
  state: RequestState;
  style?: StyleProp<ViewStyle>;
  onReload?: () => void;
}

/** A list's footer in the colours of one cabinet app. */
export const createFooterRequestStateView = (backgroundColor: string, color: string) =>
  function FooterRequestStateView({ state, style, onReload }: Props) {
    const row = [styles.row, { backgroundColor }, style];
    const label = (text: string) => <Text style={[styles.text, { color }]}>{text}</Text>;
    switch (state) {
      case RequestState.ERROR:
        return (
          <Button style={row} activeOpacity={0.6} onPress={onReload}>
            {label('加载数据失败，点击重试')}
          </Button>
        );
      case RequestState.NO_MORE_DATA:
        return <View style={row}>{label('没有更多了')}</View>;
      case RequestState.INITIAL:
      case RequestState.REQUESTING:
        return (
          <View style={row}>
            <ActivityIndicator size="small" color={color} />
            {label('加载中...')}
          </View>
        );
      default:
        return <View />;
    }
  };

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { fontSize: 14 },
});
