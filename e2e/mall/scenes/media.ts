import type { RootParams } from '@/navigation/rootParams';
import { IMAGES, VIDEO } from '../../scenes/samples';
import type { Scenes } from '../../scenes/scene';

export default {
  VideoPage: { params: { videoSrc: VIDEO, videoTitle: '倒酒' } },
  ImageShow: {
    params: { images: [`${IMAGES}/bottle/1001.png`, `${IMAGES}/bottle/1002.png`], imageIndex: 1 },
  },
  SignaturePadPage: {},
} satisfies Scenes<RootParams>;
