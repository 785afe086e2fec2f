import { useEffect, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/NavigationUtil';
import type { HomeTileAdvertModel } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Hepler } from '@/utils/Hepler';
import { type TileDefaults, tileTarget } from './tileTarget';

interface Props {
  data: HomeTileAdvertModel[];
  viewConfig: TileDefaults & {
    bottomLeftIconName?: string;
    bottomRightTextStyle?: StyleProp<TextStyle>;
    defaultBackgroundImage: ImageSourcePropType;
  };
  /** Its place, for analytics. */
  location: number;
  /** The tile guards its taps itself. */
  customNavigate: CustomNavigate;
  mainPageStore: { appHomeTopSwiperIntervalTime?: number };
}

const { isHttpStartUrl, isNullStr } = ExtraUtil;

/** A picture with a caption that leads somewhere; several take turns. */
export const HomeTopTiles = ({ data, viewConfig, location, customNavigate, mainPageStore }: Props) => {
  // A new interval counts from the next start: the old one is running.
  const [interval] = useState(mainPageStore.appHomeTopSwiperIntervalTime || 9000);
  const [index, setIndex] = useState(0);
  const count = useRef(0);
  count.current = data.length;
  const isTurning = data.length > 1;
  useEffect(() => {
    if (!isTurning) return;
    const turn = () => setIndex(last => (last + 1 < count.current ? last + 1 : 0));
    const timer = setInterval(turn, interval);
    return () => clearInterval(timer);
  }, [isTurning, interval]);

  const width = (useWindowDimensions().width - 30) / 2;
  const item = data[index] ?? data[0];
  const shown = item && isHttpStartUrl(item.imgUrl) ? item : undefined;
  const title = shown?.mainTitle;

  const open = () =>
    Hepler.NoDoublePress.onPress(() => {
      const target = tileTarget(item, viewConfig);
      if (!target) return;
      const { routeName, params, remark } = target;
      customNavigate(routeName, params, { traceRoute: 'AppHomeTopSwiperView/', location, remark });
    });

  const size = { width, height: 0.538 * width };
  return (
    <TouchableOpacity style={styles.tile} activeOpacity={0.8} accessibilityRole="button" onPress={open}>
      {shown ? (
        // The image service cuts it to the tile's shape.
        <Picture source={shown.imgUrl.replace('h_318,w_318', 'h_210,w_390')} alwaysReload style={size} />
      ) : (
        <Image source={viewConfig.defaultBackgroundImage} style={size} />
      )}
      <View style={styles.caption}>
        {!isNullStr(viewConfig.bottomLeftIconName) && (
          <Iconfont name={viewConfig.bottomLeftIconName} size={18} />
        )}
        <Text numberOfLines={1} style={[styles.text, viewConfig.bottomRightTextStyle]}>
          {isNullStr(title) ? viewConfig.bottomRightText : title}
        </Text>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: 8, overflow: 'hidden', backgroundColor: CommonStyle.white },
  caption: {
    height: 32,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flexShrink: 1, marginLeft: 8, fontSize: 14, fontWeight: 'bold' },
});
