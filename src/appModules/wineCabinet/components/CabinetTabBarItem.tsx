import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { useAppSelector } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { Colors } from '../constants/CabinetColors';
import { selectChosenWines } from '../store/selectors';
import { WineListActions } from '../store/wineList/actions';

interface Props {
  iconName: IconName;
  focusedIconName: IconName;
  focused?: boolean;
  tintColor?: string;
  /** 'WineList' loads the choose-wine list and shows its length. */
  type?: 'WineList';
}

export const CabinetTabBarItem = ({ iconName, focusedIconName, focused, tintColor, type }: Props) => {
  const dispatch = useDispatch();
  useEffect(() => {
    if (type !== 'WineList') return;
    const load = () => dispatch(WineListActions.GetListData_RequestStart());
    load();
    const discards = eventBus.on(DeviceEvents.serverDataDiscarded, load);
    return () => discards.remove();
  }, [type, dispatch]);
  return (
    <View>
      <Iconfont name={focused ? focusedIconName : iconName} size={21} color={tintColor} />
      {type === 'WineList' && <ChosenWinesBadge />}
    </View>
  );
};

/** The length of the choose-wine list, at its parent's upper right corner. */
export const ChosenWinesBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const count = useAppSelector(state => selectChosenWines(state).length);
  if (count === 0) return null;
  return (
    <View style={[styles.badge, style]} testID="chosen-wines-badge">
      <Text style={styles.count} numberOfLines={1}>
        {count}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    right: -10,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gold,
  },
  count: { fontSize: 9, color: Colors.black },
});
