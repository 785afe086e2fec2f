import { memo, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { HtmlText } from '@/components/ui/HtmlText';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import playIcon from '@/img/play.png';
import likedIcon from '@/img/thumbs-up.png';
import likeIcon from '@/img/thumbs-up-line.png';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';
import { screen } from '@/platform/screen';
import { VideoView } from '@/platform/video';
import type { ShortVideoRecord } from '@/store/shortVideo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { pressGuards } from '@/utils/pressGuards';
import { FloatingHeart, type Heart } from './FloatingHeart';
import { ProductCard } from './product/ProductCard';
import { PurchaseModal } from './product/PurchaseModal';
import { ITEM_CODE_TAG, productActions } from './product/productActions';
import { useLinkedProduct } from './product/useLinkedProduct';
import { TapArea } from './TapArea';
import { useVideoLike } from './useVideoLike';
import { likeCountText, videoAspectRatio, videoFrame } from './videoRules';

interface Props {
  video: ShortVideoRecord;
  index: number;
  width: number;
  height: number;
  /** True for every item but the one on screen. Only that one sends requests. */
  paused: boolean;
  /** Whether the item holds a player. */
  showVideo: boolean;
  navigation: RootNavigation;
}

const SIDE_MARGIN = 22;
const LIKE_WIDTH = 56;

/** One page of the pager: the video, its likes and its product. */
export const ShortVideoDetailItem = memo(
  ({ video, index, width, height, paused, showVideo, navigation }: Props) => {
    const nav = pageNavigator(navigation, ITEM_CODE_TAG);
    const { hasFavor, favoriteCount, setFavor } = useVideoLike(video.Id, index, !paused, nav);
    const { product, setIsFavorite } = useLinkedProduct(video, !paused);
    const isFocused = useIsFocused();
    const modal = useRef<ModalBoxHandle>(null);
    const heartCount = useRef(0);
    const [hearts, setHearts] = useState<(Heart & { key: number })[]>([]);
    const [isPausedByTap, setIsPausedByTap] = useState(false);
    const [isModalOpen, setIsModalOpen] = useState(false);
    const [player, setPlayer] = useState<'loading' | 'ready' | 'failed'>('loading');
    /** Increment to load the video again. */
    const [videoKey, setVideoKey] = useState(0);

    useEffect(() => {
      if (paused) modal.current?.close();
      else setIsPausedByTap(false);
    }, [paused]);

    const addHeart = (heart: Heart) => {
      const key = ++heartCount.current;
      setHearts(shown => [...shown, { ...heart, key }]);
    };
    const onDoubleTap = (x: number, y: number) => {
      addHeart({ x, y: y - 60, isSingleClick: false });
      if (!hasFavor) pressGuards.main.onPress(() => setFavor(true));
    };
    const onLikePress = () => {
      if (!hasFavor) addHeart({ x: width / 2, y: (height * 2) / 3, isSingleClick: true });
      setFavor(!hasFavor);
    };
    const openModal = () => {
      setIsModalOpen(true);
      modal.current?.open();
    };

    const { top, ...frame } = videoFrame({ width, height }, videoAspectRatio(video), isModalOpen);
    const status = video.SourceVideoUrl ? player : 'failed';
    const onTap = () => {
      if (status === 'failed') setVideoKey(key => key + 1);
      else setIsPausedByTap(was => !was);
    };
    return (
      <View testID={paused ? undefined : 'current-video'} style={[styles.item, { width, height }]}>
        <View style={[styles.frame, frame, { marginTop: top }]}>
          {showVideo && (
            <VideoView
              key={videoKey}
              source={video.SourceVideoUrl}
              paused={paused || isPausedByTap || !isFocused}
              loop
              onLoadStart={() => setPlayer('loading')}
              onLoad={() => setPlayer('ready')}
              onError={() => setPlayer('failed')}
            />
          )}
          <View style={styles.marks}>
            {status === 'loading' && <LoadingSpinner color={CommonStyle.white} />}
            {status === 'failed' && (
              <Text style={styles.text}>{`视频加载失败${video.SourceVideoUrl ? '，点击重试' : ''}`}</Text>
            )}
            {status === 'ready' && isPausedByTap && <Image source={playIcon} style={styles.play} />}
          </View>
        </View>
        <View style={StyleSheet.absoluteFill}>
          {hearts.map(({ key, ...heart }) => (
            <FloatingHeart
              key={key}
              {...heart}
              onAnimFinished={() => setHearts(shown => shown.filter(other => other.key !== key))}
            />
          ))}
        </View>
        <TapArea label={isPausedByTap ? '播放' : '暂停'} onTap={onTap} onDoubleTap={onDoubleTap} />
        <View style={styles.bottom}>
          {product && <ProductCard product={product} onPress={openModal} />}
          <View style={styles.row}>
            <View style={styles.description}>
              <HtmlText
                html={video.Des ?? ''}
                width={width - 2 * SIDE_MARGIN - LIKE_WIDTH}
                style={styles.text}
              />
            </View>
            <Button
              label={hasFavor ? '取消点赞' : '点赞'}
              guard="main"
              style={styles.like}
              onPress={onLikePress}
            >
              <Image source={hasFavor ? likedIcon : likeIcon} style={styles.thumb} />
              <Text style={styles.count}>{likeCountText(favoriteCount)}</Text>
            </Button>
          </View>
        </View>
        {product && (
          <PurchaseModal
            ref={modal}
            product={product}
            height={height * 0.7}
            actions={productActions({ product, videoId: video.Id, index, navigation, setIsFavorite })}
            onClosed={() => setIsModalOpen(false)}
          />
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  item: { overflow: 'hidden', backgroundColor: CommonStyle.black },
  frame: { alignSelf: 'center' },
  marks: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: 40, height: 40 },
  bottom: {
    position: 'absolute',
    left: SIDE_MARGIN,
    right: SIDE_MARGIN,
    bottom: screen.isNotchedIphone ? 44 : 25 + screen.bottomInset,
    gap: 14,
    pointerEvents: 'box-none',
  },
  row: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  // A tap on it pauses the video.
  description: { flex: 1, pointerEvents: 'none' },
  text: { fontSize: 14, lineHeight: 21, color: CommonStyle.white },
  like: { width: LIKE_WIDTH, alignItems: 'center' },
  thumb: { width: 32, height: 32 },
  count: { height: 18, fontSize: 12, lineHeight: 18, color: CommonStyle.white },
});
