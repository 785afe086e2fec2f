import type { RootParams } from '@/navigation/rootParams';
import { VIDEO } from '../../scenes/samples';
import type { Scenes } from '../../scenes/scene';

export default {
  VideoDetailPage: { params: { item: { VideoSrc: VIDEO, VideoTitle: '倒酒' } } },
  ShortVideoListPage: {},
  ShortVideoDetailPage: {},
} satisfies Scenes<RootParams>;
