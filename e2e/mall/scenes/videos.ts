import type { RootParams } from '@/navigation/rootParams';
import { KNOWLEDGE, VIDEO } from '../../scenes/samples';
import type { Scenes } from '../../scenes/scene';

export default {
  VideoDetailPage: {
    params: { item: { VideoSrc: VIDEO, VideoTitle: '倒酒', url: `${KNOWLEDGE}/live/v2?player=app` } },
  },
  ShortVideoListPage: {},
  ShortVideoDetailPage: [
    { params: { videoId: 'v6', pageIndex: 1 } },
    { name: 'purchase', params: { videoId: 'v1' }, steps: [{ tap: '购买' }] },
  ],
} satisfies Scenes<RootParams>;
