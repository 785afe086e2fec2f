import type { HomeDesignProduct, LiveAdvertModel } from '@/store/mainPage/records';
import { bannerPicture, bottlePicture } from '../../pictures/addresses';
import { listItem } from '../catalogue';
import { banners, bottlesOf, launchAdvert, popups, searchPopups, topicWords } from './adverts';
import { articles } from './articles';
import { named, series } from './geography';
import { homeConfiguration, homeDesign, stationMessages, tiles } from './home';
import { productUrl, shop } from './links';
import type { Product } from './products';
import { videos } from './videos';

/** What the shop's editors publish. Products are referenced by id and are looked up when they are shown. */
export const seedContent = (products: Product[]) => {
  const designed = (ids: number[]): HomeDesignProduct[] =>
    products
      .filter(({ id }) => ids.includes(id))
      .map(product => ({
        ...listItem(product),
        ProductUrl: productUrl(product),
        DefaultPictureUrl: bottlePicture(product.id),
      }));

  return {
    homeConfiguration: homeConfiguration(),
    homeDesign: homeDesign(designed),
    stationMessages,
    tiles,
    articles,
    videos,
    /** The home feed's blocks: one series each. */
    topics: [3, 12, 14, 1].map(seriesId => ({
      seriesId,
      picture: bannerPicture(750, 237, {
        eyebrow: '主题系列',
        title: named(series, seriesId).Name,
        text: topicWords[seriesId],
        bottles: bottlesOf(products, seriesId),
        theme: seriesId === 14 ? 'paper' : 'wine',
      }),
    })),
    /** Blocks of recommended products, by their code. */
    recommendations: {
      BZTH_D: {
        title: '本周特惠',
        productIds: [2003, 1080, 1072, 1048, 1083, 1068],
        moreUrl: `${shop}/recommend/25`,
      },
      BZTJ: { title: '猜您喜欢', productIds: [1066, 1071, 1089, 1063], moreUrl: `${shop}/recommend/12` },
      KJDSYHTZ: {
        title: '跨境超值套装',
        productIds: [4006, 4009, 4012, 4014],
        moreUrl: `${shop}/recommend/14`,
      },
    } as Record<string, { title: string; productIds: number[]; moreUrl: string } | undefined>,
    /** Carousels and banners, by the code of their place. */
    banners: banners(products),
    launchAdvert,
    popups: popups(products),
    liveAdvert: null as LiveAdvertModel | null,
    searchPopups,
  };
};
