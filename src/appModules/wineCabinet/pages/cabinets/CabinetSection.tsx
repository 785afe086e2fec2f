import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import { DeviceModel } from '../../constants/enums';
import type { CabinetNavigation } from '../../params';
import type { HeaderType } from './cabinetGroups';

interface Props {
  headerType: HeaderType;
  navigation: CabinetNavigation;
  children: ReactNode;
}

const titles: Record<HeaderType, string> = {
  WithScreen: '我的酒柜',
  WithNoScreen: '智慧酒柜',
  VirCabinet: '普通酒柜',
};

/** The cabinets of one kind under their header. */
export const CabinetSection = ({ headerType, navigation, children }: Props) => {
  const title = titles[headerType];
  const cabinetType = headerType === 'WithNoScreen' ? DeviceModel.LB360 : DeviceModel.WithScreen;
  return (
    <View testID={`section:${title}`}>
      <View style={styles.header}>
        <View style={styles.marker} />
        <Text style={styles.title}>{title}</Text>
        {headerType !== 'VirCabinet' && (
          <>
            <Button
              label={`搜索${title}`}
              guard="main"
              style={styles.button}
              onPress={() => navigation.navigate('SearchWinePage', { cabinetType })}
            >
              <Iconfont name="icon-search" size={20} color={Colors.gray6} />
            </Button>
            <Button
              label={`管理${title}`}
              guard="main"
              style={styles.button}
              onPress={() => navigation.navigate('CabinetSortPage', { headerType })}
            >
              <Iconfont name="icon-paixu" size={20} color={Colors.gray6} />
            </Button>
          </>
        )}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    marginBottom: -10,
    paddingLeft: 15,
    paddingRight: 6,
  },
  marker: { width: 3, height: 15, marginRight: 8, borderRadius: 1.5, backgroundColor: Colors.bgred },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
