import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { VideoPlayer } from '@/components/media/videoPlayer/VideoPlayer';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { TextButton } from '@/components/ui/TextButton';
import { UrlUtil } from '@/config/UrlUtil';
import play from '@/img/playtipbtn.png';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { useProductPage } from '../ProductPageContext';
import { Separator } from '../parts';

interface Video {
  HDVideoUrl?: string;
  SourceVideoUrl?: string;
  CoverUrl?: string;
}

export const videoSource = ({ HDVideoUrl, SourceVideoUrl }: Video) => HDVideoUrl ?? SourceVideoUrl ?? '';

/** The live videos and the winery's video. */
export const ProductVideos = ({ product: { Videos } }: { product: ProductDetailModel }) => {
  const [chosen, setChosen] = useState(0);
  const live = Videos?.LiveVideos ?? [];
  const liveVideo = live[chosen] ?? live[0];
  return (
    <>
      {liveVideo && (
        <>
          <Banner path="/images/live.jpg" />
          {live.length > 1 && (
            <View style={styles.numbers}>
              {live.map((video, index) => (
                <TextButton
                  key={index}
                  text={String(index + 1)}
                  style={video === liveVideo ? styles.chosenText : styles.numberText}
                  containerStyle={[styles.number, video === liveVideo && styles.chosen]}
                  onPress={() => setChosen(index)}
                />
              ))}
            </View>
          )}
          <CoveredVideo key={chosen} video={liveVideo} />
        </>
      )}
      {Videos?.ChateauVideos && (
        <>
          <Banner path="/images/video.jpg" />
          <CoveredVideo video={Videos.ChateauVideos} />
        </>
      )}
    </>
  );
};

const Banner = ({ path }: { path: string }) => {
  const { width } = useWindowDimensions();
  return (
    <>
      <Separator />
      <Picture source={UrlUtil.getImageResourceBaseUrl() + path} style={{ width, height: width * 0.24 }} />
    </>
  );
};

const CoveredVideo = ({ video }: { video: Video }) => {
  const { navigation } = useProductPage();
  const { width } = useWindowDimensions();
  const [isStarted, setIsStarted] = useState(false);
  if (isStarted)
    return (
      <VideoPlayer
        videoSrc={videoSource(video)}
        playerHeight={width * 0.5625}
        isShowFullScreen
        customNavigation={navigation}
      />
    );
  return (
    <Button
      label="播放视频"
      style={[styles.cover, { height: width * 0.564 }]}
      onPress={() => setIsStarted(true)}
    >
      {!!video.CoverUrl && <Picture source={video.CoverUrl} style={StyleSheet.absoluteFill} />}
      <Image source={play} style={styles.play} />
    </Button>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  numbers: {
    ...centred,
    minHeight: 55,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 10,
    backgroundColor: productColors.videoBar,
  },
  number: { ...centred, width: 34, height: 34, borderRadius: 17, backgroundColor: CommonStyle.graybbb },
  chosen: { backgroundColor: productColors.chosenVideo },
  numberText: { color: CommonStyle.black6 },
  chosenText: { color: CommonStyle.white },
  cover: { ...centred, backgroundColor: productColors.videoBackground },
  play: { width: 60, height: 60 },
});
