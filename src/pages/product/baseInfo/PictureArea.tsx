import { useRef, useState } from 'react';
import { Animated, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { VideoPlayer, type VideoPlayerHandle } from '@/components/media/videoPlayer/VideoPlayer';
import { CornerPicture } from '@/components/product/CornerPicture';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import play from '@/img/playtipbtn.png';
import { isBrowser } from '@/platform/os';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { useProductPage } from '../ProductPageContext';
import { isFutures } from '../productModel';
import { videoSource } from './ProductVideos';

const MAX_CORNER_HEIGHT = 50;

interface Props {
  product: ProductDetailModel;
  /** The opener's pictures; the first covers the area until the product's own has loaded. */
  previews?: { BigPic: string }[];
}

export const PictureArea = ({ product, previews }: Props) => {
  const { navigation, _imageShow } = useProductPage();
  const side = useWindowDimensions().width * 0.84;
  const pictures = product.pictureUrls?.flatMap(({ GreatPic }) => GreatPic ?? []) ?? [];
  const dotsRoom = pictures.length > 1 ? 28 : 10;
  const video = product.Videos?.IntroduceVideos;

  const introduceVideoPay = useRef<VideoPlayerHandle>(null);
  const [introduceVideoPayShow, setIntroduceVideoPayShow] = useState(false);
  const [preview, setPreview] = useState(previews?.[0]?.BigPic);
  const [previewOpacity] = useState(() => new Animated.Value(1));
  const onLoadEnd_image = () =>
    Animated.timing(previewOpacity, { toValue: 0.3, duration: 20, useNativeDriver: !isBrowser }).start(() =>
      setPreview(undefined),
    );

  const renderPage = (picture: string, index: number) =>
    index === 0 && video && introduceVideoPayShow ? (
      <View key="video" style={[styles.videoPage, { height: side }]}>
        <VideoPlayer
          ref={introduceVideoPay}
          videoSrc={videoSource(video)}
          videoTitle={video.Title}
          playerHeight={side * 0.84}
          isShowClose
          isShowFullScreen
          customNavigation={navigation}
          callBackFn={() => setIntroduceVideoPayShow(false)}
        />
        {!!(video.Title || video.Desc) &&
          [video.Title, video.Desc, video.AttachDes].filter(Boolean).map((line, key) => (
            <Text key={key} numberOfLines={1} style={styles.videoText}>
              {line}
            </Text>
          ))}
      </View>
    ) : (
      <View key={index}>
        <Button label="商品图片" guard="main" activeOpacity={1} onPress={() => _imageShow(index, pictures)}>
          <Picture
            source={picture}
            fit="contain"
            placeholderColor={CommonStyle.white}
            style={{ height: side }}
            onLoadEnd={index === 0 ? onLoadEnd_image : undefined}
          />
        </Button>
        {index === 0 && video && (
          <Button
            label="播放视频"
            style={[styles.play, { top: side / 2 - 60 }]}
            onPress={() => setIntroduceVideoPayShow(true)}
          >
            <Image source={play} style={styles.playPicture} />
          </Button>
        )}
      </View>
    );

  return (
    <>
      <View style={{ height: side + dotsRoom }}>
        {pictures.length > 0 && (
          <Carousel
            height={side + dotsRoom}
            loop={false}
            onIndexChanged={index => index > 0 && introduceVideoPay.current?.stopPlay()}
          >
            {pictures.map(renderPage)}
          </Carousel>
        )}
        {typeof preview === 'string' && (
          <Animated.View pointerEvents="none" style={[styles.preview, { opacity: previewOpacity }]}>
            <Picture
              source={preview}
              fit="contain"
              placeholderColor={CommonStyle.white}
              style={{ width: side, height: side }}
            />
          </Animated.View>
        )}
        {!introduceVideoPayShow && (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            {!!product.PromotionsIcon && (
              <Picture
                source={product.PromotionsIcon}
                fit="contain"
                placeholderColor="transparent"
                style={styles.promotion}
              />
            )}
            <CornerPicture
              uri={product.CornerPic}
              maxHeight={MAX_CORNER_HEIGHT}
              placeholderColor="transparent"
              style={[styles.corner, { bottom: dotsRoom }]}
            />
          </View>
        )}
      </View>
      {isFutures(product) && (
        <Text style={styles.futuresNote}>（此图仅供参考，外观、设计以期酒装瓶后的实物图为准）</Text>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  videoPage: { justifyContent: 'center', overflow: 'hidden', backgroundColor: productColors.videoBackground },
  videoText: { fontSize: 15, lineHeight: 17, textAlign: 'center', color: productColors.videoText },
  play: { position: 'absolute', alignSelf: 'center' },
  playPicture: { width: 60, height: 60 },
  preview: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    backgroundColor: CommonStyle.white,
  },
  promotion: { position: 'absolute', top: 10, right: 10, width: 50, height: 50 },
  corner: { position: 'absolute', left: 10 },
  futuresNote: { fontSize: 12, textAlign: 'center', color: CommonStyle.black9 },
});
