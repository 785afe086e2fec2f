import { useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture, pictureSize } from '@/components/ui/Picture';
import type { PictureSize } from '@/components/ui/Picture.types';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  item: ProductItemModel;
  /** Of the square. */
  side: number;
  /** The fallback for a record without an image URL. */
  ownPicture?: ImageSourcePropType;
  alwaysReload?: boolean;
  promotionSide?: number;
  cornerLeft?: number;
  cornerMaxWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** A product's image with its corner labels. */
export const ProductPicture = ({ item, side, promotionSide = 35, cornerLeft = 8, ...props }: Props) => {
  const { DefaultPictureUrl, PromotionsIcon, CornerPic } = item;
  return (
    <View style={[{ width: side, height: side }, props.style]}>
      {ExtraUtil.isNullStr(DefaultPictureUrl) ? (
        props.ownPicture && <Image source={props.ownPicture} resizeMode="contain" style={styles.whole} />
      ) : (
        <Picture
          source={DefaultPictureUrl}
          fit="contain"
          placeholderColor={CommonStyle.white}
          alwaysReload={props.alwaysReload}
          style={styles.whole}
        />
      )}
      {!ExtraUtil.isNullStr(PromotionsIcon) && (
        <Picture
          source={PromotionsIcon}
          fit="contain"
          placeholderColor="transparent"
          style={[styles.promotion, { width: promotionSide, height: promotionSide }]}
        />
      )}
      {CornerPic && ExtraUtil.isHttpStartUrl(CornerPic) && (
        <CornerPicture key={CornerPic} source={CornerPic} left={cornerLeft} maxWidth={props.cornerMaxWidth} />
      )}
    </View>
  );
};

const CORNER_HEIGHT = 36;
/** Many cards carry the same few labels. */
const knownSizes = new Map<string, PictureSize>();

const CornerPicture = ({ source, ...place }: { source: string; left: number; maxWidth: number }) => {
  const [size, setSize] = useState(knownSizes.get(source));
  useEffect(() => {
    if (size) return;
    let mounted = true;
    pictureSize(source).then(
      ({ width, height }) => {
        const scale = Math.min(1, CORNER_HEIGHT / height);
        const shown = { width: width * scale, height: height * scale };
        knownSizes.set(source, shown);
        if (mounted) setSize(shown);
      },
      () => {},
    );
    return () => {
      mounted = false;
    };
  }, [size, source]);
  if (!size?.width) return null;
  return (
    <Picture
      source={source}
      fit="contain"
      placeholderColor="transparent"
      style={[styles.corner, size, place]}
    />
  );
};

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  promotion: { position: 'absolute', top: 0, right: 0 },
  corner: { position: 'absolute', bottom: -3 },
});
