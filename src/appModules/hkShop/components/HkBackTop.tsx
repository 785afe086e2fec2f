import type { RefObject } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hiddenAtZero } from '@/components/screen/BackTopFloatWindow';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import type { RootNavigation } from '@/navigation/rootParams';
import { ColorInfo } from '@/theme/hkColors';
import { consultationOnline } from '../utils/consultationOnline';

interface Props {
  flatList?: RefObject<{ scrollToOffset(to: { offset: number; animated: boolean }): void } | null>;
  homeNavigation?: RootNavigation;
  /** The size of the back-to-top button; see `backToTopSide`. */
  side: Animated.Value;
}

const SIDE = 40;

/** The floating chat and back-to-top buttons of a list page. */
export const HkBackTop = ({ flatList, homeNavigation, side }: Props) => (
  <View style={styles.column} pointerEvents="box-none">
    <Button guard="hk" label="在线咨询" onPress={() => consultationOnline(homeNavigation)}>
      <View style={[styles.circle, styles.chat]}>
        <Iconfont name="icon-chat" size={22} color={ColorInfo.white} />
      </View>
    </Button>
    <Animated.View style={hiddenAtZero(side)}>
      <Button
        guard="hk"
        label="回到顶部"
        onPress={() => flatList?.current?.scrollToOffset({ offset: 0, animated: true })}
      >
        <View style={[styles.circle, styles.top]}>
          <Iconfont name="icon-top" size={22} color={ColorInfo.white} />
        </View>
      </Button>
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  column: { position: 'absolute', right: 5, bottom: 30, gap: 15 },
  circle: { width: SIDE, height: SIDE, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  chat: { backgroundColor: ColorInfo.blue, opacity: 0.9 },
  top: { backgroundColor: ColorInfo.black, opacity: 0.7 },
});
