import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ChosenWinesBadge } from '../../components/CabinetTabBarItem';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetProductModel } from '../../store/api/records';
import { type BottomBarAction, bottomBarActions } from './bottomBarActions';

interface Props {
  item: CabinetProductModel;
  deviceModel?: string | null;
  bottomBtnClickCallBack: (action: BottomBarAction) => void;
}

export const CabinetProductBottomBar = ({ item, deviceModel, bottomBtnClickCallBack }: Props) => {
  const actions = bottomBarActions(item, deviceModel);
  if (actions.length === 0) return null;
  const press = (action: BottomBarAction) =>
    ({ guard: 'main', onPress: () => bottomBtnClickCallBack(action) }) as const;
  return (
    <View style={styles.bar} testID="wine-actions">
      {actions.includes('favorite') && (
        <Button style={styles.small} {...press('favorite')}>
          <Iconfont
            name={item.isLike ? 'icon-favorite' : 'icon-favorite-add'}
            size={20}
            color={item.isLike ? Colors.gold : Colors.gray9}
          />
          <Text style={styles.caption}>{item.isLike ? '已喜欢' : '喜欢'}</Text>
        </Button>
      )}
      {actions.includes('enterWineList') && (
        <Button style={styles.small} {...press('enterWineList')}>
          <View>
            <Iconfont name="icon-cabinet-winelist" size={20} color={Colors.gray9} />
            <ChosenWinesBadge />
          </View>
          <Text style={styles.caption}>选酒单</Text>
        </Button>
      )}
      <View style={styles.right}>
        {actions.includes('buy') && (
          <Button style={styles.button} {...press('buy')}>
            <Text style={styles.buyText}>购买</Text>
          </Button>
        )}
        {actions.includes('addWineList') && (
          <Button style={[styles.button, styles.add]} {...press('addWineList')}>
            <Text style={styles.addText}>加入选酒单</Text>
          </Button>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.balck2e,
    backgroundColor: Colors.balck15,
  },
  small: { width: 48, alignItems: 'center', justifyContent: 'center', gap: 3 },
  caption: { fontSize: 11, color: Colors.gray9 },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    marginLeft: 14,
  },
  button: {
    width: 99,
    flexShrink: 1,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gold,
  },
  add: { width: 129, backgroundColor: Colors.gold },
  buyText: { fontSize: 15, color: Colors.gold },
  addText: { fontSize: 15, color: Colors.black },
});
