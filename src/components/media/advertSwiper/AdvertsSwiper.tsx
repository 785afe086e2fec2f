import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { VideoPlayer } from '@/components/media/videoPlayer/VideoPlayer';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootNavigation, RootRoute } from '@/navigation/rootParams';
import { osIsIos } from '@/platform/os';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { advertTarget } from './advertTarget';
import {
  CONTENT_SIZE,
  LINE_HEIGHT,
  MARGIN,
  maxContentLines,
  TITLE_SIZE,
  textAreaHeight,
  titleLines,
} from './advertText';

interface Props {
  data?: AdvertItem[] | null;
  width?: number;
  /** Image height divided by width. */
  imageHeightRatio?: number;
  /** Shows each advert's text under its image. */
  showContent?: boolean;
  autoplay?: boolean;
  /** Seconds per advert. */
  autoplayTimeout?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Opens an advert and records the tap. */
  customNavigate?: CustomNavigate;
  /** Opens adverts when there is no `customNavigate`. */
  customnNavigation?: RootNavigation;
}

const { isNullStr } = ExtraUtil;

export const AdvertsSwiper = ({ data, imageHeightRatio = 7 / 15, customnNavigation, ...props }: Props) => {
  const window = useWindowDimensions();
  const width = props.width || window.width;
  // Whether each page's video plays: an automatic page change would hide it.
  const [playing, setPlaying] = useState<boolean[]>([]);
  const adverts = data ?? [];
  const pictureHeight = width * imageHeightRatio;
  const textHeight = props.showContent ? textAreaHeight(adverts, window.width) : 0;
  const height = pictureHeight + textHeight;

  // Deferred on Android, to keep the page's first frame light.
  const [isShown, setIsShown] = useState(osIsIos);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true));
    return () => clearTimeout(timer);
  }, []);

  const open = (advert: AdvertItem, index: number) => {
    const target = advertTarget(advert);
    if (!target) return;
    const { routeName, params } = target;
    if (props.customNavigate) {
      const trace = { remark: '点击轮播广告', traceRoute: 'AdvertsSwiper/', location: index + 1 };
      // The server names the route; an unknown one opens nothing.
      props.customNavigate(routeName as RootRoute, params, trace);
    } else if (customnNavigation) {
      JumpInterceptor.doJumpInterceptor({ PageName: routeName, PageParams: params }, customnNavigation).catch(
        () => customnNavigation.open({ routeName, params }),
      );
    }
  };

  if (!isShown || adverts.length === 0)
    return <View style={[styles.placeholder, { width, height }, props.style]} />;
  return (
    <Carousel
      width={width}
      height={height}
      loop={!osIsIos || textHeight === 0}
      autoplay={props.autoplay !== false && !playing.includes(true)}
      autoplayTimeout={props.autoplayTimeout || 5}
      style={props.style}
      paginationStyle={{ bottom: textHeight + 5 }}
    >
      {adverts.map((advert, index) =>
        isNullStr(advert.VideoUrl) ? (
          <Button guard="main" key={index} label={advert.Title} onPress={() => open(advert, index)}>
            <Picture
              source={(isNullStr(advert.PictureUrl) ? advert.ImageUrl : advert.PictureUrl) ?? ''}
              fit="contain"
              placeholderColor={CommonStyle.white}
              style={[{ width, height: pictureHeight }, props.imageStyle]}
            />
            {textHeight > 0 && <AdvertText advert={advert} width={window.width} height={textHeight} />}
          </Button>
        ) : (
          <VideoPlayer
            key={index}
            videoSrc={advert.VideoUrl}
            paused
            onPlayingChange={isPlaying =>
              setPlaying(last => Object.assign([...last], { [index]: isPlaying }))
            }
            playerHeight={height}
            playerWidth={window.width - 40}
          />
        ),
      )}
    </Carousel>
  );
};

const AdvertText = ({ advert, ...size }: { advert: AdvertItem; width: number; height: number }) => {
  const { Title, Content } = advert;
  const lines = isNullStr(Title) ? 1 : titleLines(Title, size.width);
  return (
    <View style={[styles.texts, size]}>
      {!isNullStr(Title) && (
        <Text numberOfLines={lines} style={styles.title}>
          {Title}
        </Text>
      )}
      <Text numberOfLines={maxContentLines(lines)} style={styles.content}>
        {Content}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  placeholder: { backgroundColor: CommonStyle.white },
  texts: { padding: MARGIN, backgroundColor: CommonStyle.white },
  title: { marginBottom: MARGIN, fontSize: TITLE_SIZE, lineHeight: LINE_HEIGHT, fontWeight: 'bold' },
  content: { fontSize: CONTENT_SIZE, lineHeight: LINE_HEIGHT },
});
