import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { VideoPlayer } from '@/components/media/videoPlayer/VideoPlayer';
import { CornerPicture } from '@/components/product/CornerPicture';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Deferred } from '@/components/ui/Deferred';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import play from '@/img/play.png';
import type { RootNavigation } from '@/navigation/rootParams';
import { ActivityBadge, ColorInfo, getHKImgsFile, imgsName, WinePicture } from '../../hkKitBarrel';
import { filled } from '../../store/kit/replies';
import type { HKSaleProduct } from '../../store/product/types';

export const ProductPictures = ({
  data,
  homeNavigation,
}: {
  data: HKSaleProduct;
  homeNavigation: RootNavigation;
}) => {
  const { width } = useWindowDimensions();
  const height = width * 0.84;
  const [isPlaying, setIsPlaying] = useState(false);
  const images = filled(data.picUrls);
  const { url: videoSrc, jobTitle, jobName } = data.videoInfo ?? {};

  const renderPage = (uri: string, imageIndex: number, all: string[]) => {
    const hasVideo = imageIndex === 0 && !!videoSrc;
    if (hasVideo && isPlaying)
      return (
        <View key={imageIndex} style={[styles.video, { width, height }]}>
          <VideoPlayer
            videoSrc={videoSrc}
            playerHeight={width * 0.5625}
            customNavigation={homeNavigation}
            isShowClose
            isShowFullScreen
            callBackFn={() => setIsPlaying(false)}
          />
          {!!jobTitle && <Text style={styles.presenter}>{jobTitle}</Text>}
          {!!jobName && <Text style={styles.presenter}>{jobName}</Text>}
        </View>
      );
    return (
      <View key={imageIndex} style={[styles.centre, { width, height }]}>
        <Button
          label="查看大图"
          activeOpacity={1}
          guard="hk"
          onPress={() => homeNavigation.navigate('ImageShow', { images: all, imageIndex })}
        >
          <Picture
            source={uri}
            fit="contain"
            placeholderColor={ColorInfo.white}
            style={{ width, height: height - 20 }}
          />
        </Button>
        {hasVideo && (
          <Button style={styles.play} label="播放视频" onPress={() => setIsPlaying(true)}>
            <Image source={play} style={styles.playMark} />
          </Button>
        )}
      </View>
    );
  };

  return (
    <View style={styles.area}>
      <View style={[styles.centre, { height }]}>
        {images ? (
          <Deferred>
            <Carousel height={height} loop={false}>
              {images.map(renderPage)}
            </Carousel>
          </Deferred>
        ) : (
          <WinePicture size={height - 20} />
        )}
        {!isPlaying && (
          <View style={StyleSheet.absoluteFill} pointerEvents="none">
            <Image
              source={getHKImgsFile(imgsName.glogo)}
              resizeMode="contain"
              style={[styles.logo, !!data.cornerPic && styles.aboveCorner]}
            />
            <ActivityBadge data={data} style={styles.activity} />
            <CornerPicture uri={data.cornerPic} maxWidth={width - 20} maxHeight={50} style={styles.corner} />
          </View>
        )}
      </View>
      {!!data.differPic && typeof data.differPicTip === 'string' && (
        <Text style={styles.tip}>{data.differPicTip}</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { backgroundColor: ColorInfo.white },
  centre: { alignItems: 'center', justifyContent: 'center' },
  video: { justifyContent: 'center', backgroundColor: ColorInfo.black3 },
  presenter: { marginTop: 3, fontSize: 12, color: ColorInfo.white, textAlign: 'center' },
  play: { position: 'absolute' },
  playMark: { width: 60, height: 60 },
  logo: { position: 'absolute', left: 15, bottom: 20, width: 25, height: 100, opacity: 0.15 },
  aboveCorner: { bottom: 60 },
  activity: { position: 'absolute', top: 10, right: 10, width: 50, height: 50 },
  corner: { position: 'absolute', left: 10, bottom: 5 },
  tip: { fontSize: 11, color: ColorInfo.gray9, textAlign: 'center' },
});
