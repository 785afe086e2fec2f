import { cabinetGuideVideoId } from '@/config/settings';
import type { ShortVideoInfo, ShortVideoPage } from '@/store/shortVideo/records';
import { memberApi, refuse, shopApi } from '../../routing';
import { perShop, type Shop } from '../../shop';
import { pageOf } from '../catalogue';

/** The general cabinet's instructions open by their id, and aren't in the list. */
const videosOf = ({ content: { videos } }: Shop) => [
  ...videos,
  { ...videos[1]!, Id: cabinetGuideVideoId, Title: '酒柜助手使用说明' },
];

/** Who likes a video, by its id. */
const likes = perShop(shop => new Map(videosOf(shop).map(({ Id }) => [Id, new Set<number>()])));

const likesOf = (shop: Shop, videoId: string) => likes(shop).get(String(videoId)) ?? refuse('视频不存在');

export default [
  shopApi<{ pageIndex: number; pageSize: number }>(
    '/MainSite/GetShortVideoList',
    ({ body, shop }): ShortVideoPage => ({
      VideoList: pageOf(shop.content.videos, body.pageIndex, body.pageSize),
    }),
  ),

  shopApi<{ videoId: string }>(
    '/MainSite/ShortVideoInfo',
    ({ body: { videoId }, member, shop }): ShortVideoInfo => {
      const liked = likesOf(shop, videoId);
      return {
        VideoInfo: videosOf(shop).find(({ Id }) => Id === String(videoId))!,
        IsFavorite: !!member && liked.has(member.AccountId),
        FavoriteCount: liked.size,
      };
    },
  ),

  memberApi<{ videoId: string; isCancel: boolean }>('/MainSite/FavoriteVideo', ({ body, member, shop }) => {
    const liked = likesOf(shop, body.videoId);
    if (body.isCancel) liked.delete(member.AccountId);
    else liked.add(member.AccountId);
  }),
];
