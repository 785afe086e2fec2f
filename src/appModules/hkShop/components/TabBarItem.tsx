import { StyleSheet, View } from 'react-native';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { useAppSelector } from '@/store/selectors';
import { NumberIcon } from './NumberIcon';

interface Props {
  focused: boolean;
  tintColor: string;
  iconName: IconName;
  focusedIconName?: IconName;
  /** Shows the cart count. */
  showNum?: boolean;
}

export const TabBarItem = ({ focused, tintColor, iconName, focusedIconName, showNum }: Props) => {
  const count = useAppSelector(state =>
    showNum ? state.hkRootStore.userOrderNumGroupStore.ResultData.CartNum : 0,
  );
  return (
    <View>
      <Iconfont name={(focused && focusedIconName) || iconName} size={21} color={tintColor} />
      <NumberIcon number={count} style={styles.badge} />
    </View>
  );
};

const styles = StyleSheet.create({ badge: { position: 'absolute', top: -2, right: -7 } });
