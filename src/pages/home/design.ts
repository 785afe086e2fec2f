import type { ClickTrace } from '@/navigation/NavigationUtil';
import type { HomeDesign, HomeDesignModule, HomeDesignProduct } from '@/store/mainPage/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

type DesignBlock = NonNullable<HomeDesign['designs']>[number];
export type DesignAdvert = NonNullable<HomeDesignModule['Ads']>[number];

/** The kinds of blocks, by their `CssType`. */
export const kinds = { titledRow: 1, bannerRow: 2, adverts: 3, grid: 4 } as const;

export interface DesignLink {
  params: { url?: string; title?: string; showNavBar: true };
  trace: ClickTrace;
}

const { isNullStr } = ExtraUtil;

/** The link targets of a module. A product or an advert without its own link uses the header's. */
export const linksOf = (
  block: Pick<DesignBlock, 'CssType'>,
  blockIndex: number,
  module: HomeDesignModule,
  moduleIndex: number,
) => {
  const isGrid = block.CssType === kinds.grid;
  const kindPath = `mainContentView/${isGrid ? module.CssType : block.CssType}/`;
  const ownPath = `${kindPath}${moduleIndex}/`;
  const { LinkUrl, Title } = module;

  const link = (
    url: string | undefined,
    title: string | undefined,
    traceRoute: string,
    location: number,
    named = Title,
  ): DesignLink => ({
    params: { url, title, showNavBar: true },
    trace: { traceRoute, remark: `点击${named}`, location },
  });

  const head = link(LinkUrl, Title, isGrid ? kindPath : ownPath, isGrid ? moduleIndex : blockIndex);
  return {
    head,
    product: ({ ProductUrl, Name }: Pick<HomeDesignProduct, 'ProductUrl' | 'Name'>, index: number) =>
      isNullStr(ProductUrl) ? head : link(ProductUrl, Name, `${ownPath}item/`, index, Name),
    advert: (advert: Pick<DesignAdvert, 'LinkUrl'>, index: number) => {
      if (isNullStr(advert.LinkUrl)) return head;
      return isGrid
        ? link(advert.LinkUrl, '', `${ownPath}item/`, index)
        : link(advert.LinkUrl, '', `${ownPath}${index}/`, blockIndex);
    },
  };
};
