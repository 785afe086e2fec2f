import { useEffect, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { HomeTileAdvertModel } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { type TileDefaults, tileTarget } from './tileTarget';

interface Props {
  data: HomeTileAdvertModel[];
  viewConfig: TileDefaults & {
    bottomLeftIconName?: IconName;
    bottomRightTextStyle?: StyleProp<TextStyle>;
    defaultBackgroundImage: ImageSourcePropType;
  };
  /** Its position, for analytics. */
  location: number;
  customNavigate: CustomNavigate;
  mainPageStore: { appHomeTopSwiperIntervalTime?: number };
}

const { isHttpStartUrl, isNullStr } = ExtraUtil;

/** A tile with a picture and a caption. Several adverts rotate. */
export const HomeTopTiles = ({ data, viewConfig, location, customNavigate, mainPageStore }: Props) => {
  // A changed interval applies from the next launch.
  const [interval] = useState(mainPageStore.appHomeTopSwiperIntervalTime || 9000);
  const [index, setIndex] = useState(0);
  const count = useRef(0);
  count.current = data.length;
  const isTurning = useIsFocused() && data.length > 1;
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

  const open = () => {
    const target = tileTarget(item, viewConfig);
    if (!target) return;
    const { routeName, params, remark } = target;
    customNavigate(routeName, params, { traceRoute: 'AppHomeTopSwiperView/', location, remark });
  };

  const size = { width, height: 0.538 * width };
  return (
    <Button guard="main" style={styles.tile} onPress={open}>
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
    </Button>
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
