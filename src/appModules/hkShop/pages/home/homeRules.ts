import { AppRnUrlTypes } from '@/constants/hkLinks';
import type { Target } from '@/navigation/types';
import { withoutFakeCallbacks } from '@/navigation/withoutFakeCallbacks';
import { ColorInfo } from '@/theme/hkColors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { recordOf } from '@/utils/recordOf';
import { PushType } from '../../constants/hkConstants';
import type { HKParams, HKRoute } from '../../hkParams';
import type { HKHomeAdvert, HKPushBlock, HKTopicCategory } from '../../store/home/types';

const to = <Name extends HKRoute>(routeName: Name, params?: HKParams[Name]): Target => ({
  routeName,
  params,
});

/** A page that the server names. Unreadable params are left out. */
const namedPage = (routeName: string, params?: object | string | null): Target => {
  try {
    return { routeName, params: withoutFakeCallbacks(recordOf(params)) };
  } catch {
    return { routeName };
  }
};

const futuresPage = (urlParam?: string | null) =>
  to('HKQijiuIndex', { productCapacity: ExtraUtil.getParam(urlParam ?? '', 'productCapacity') });

export const advertTarget = ({ appRnUrl, pageName, params }: HKHomeAdvert): Target | undefined => {
  const [kind, first, second] = (appRnUrl ?? '').split('|');
  if (kind === AppRnUrlTypes.oversea) return to('BoxWineList');
  if (kind === AppRnUrlTypes.saleProduct)
    return second ? to('ProductInfo', { data: { id: second, productName: first } }) : undefined;
  if (kind === AppRnUrlTypes.specifiedPage && first === undefined)
    return pageName ? namedPage(pageName, params) : undefined;
  if (!first) return undefined;
  switch (kind) {
    case AppRnUrlTypes.web:
      return to('WebViewPage', { url: first });
    case AppRnUrlTypes.activite:
      return to('ActivityPage', { activiteCode: first });
    case AppRnUrlTypes.topic:
      return to('SpotWineList', { topicCategory: first });
    case AppRnUrlTypes.specifiedPage:
      return namedPage(first, second);
    default:
      return undefined;
  }
};

export const categoryTarget = ({
  id,
  mobileIco,
  pageName,
  pageParams,
  urlParam,
}: HKTopicCategory): Target => {
  if (pageName) return namedPage(pageName, pageParams);
  switch (mobileIco) {
    case 'all':
      return to('SpotWineList');
    case 'cbico_qj':
      return futuresPage(urlParam);
    case 'box':
      return to('BoxWineList');
    case 'mico_pin':
      return to('BoxWineList', { spellSaleInfoVisible: true });
    default:
      return to('SpotWineList', { topicCategory: id ?? undefined });
  }
};

const PANEL_SIZE = 12;
export const MORE_ICON = 'MoreAll';

const moreCell: HKTopicCategory = {
  isMoreBtn: true,
  backgroundColor: ColorInfo.white,
  iconUrl: MORE_ICON,
  pageName: 'HKShopAllCategoryPage',
  pageParams: {},
  topicCategoryName: '更多',
};

export const panelCells = (categories: HKTopicCategory[], isShowAll?: boolean) => {
  const cells = categories.filter(category => !category.hideInPanel);
  if (isShowAll || cells.length <= PANEL_SIZE) return cells;
  const last = cells[PANEL_SIZE - 1]!;
  return [...cells.slice(0, PANEL_SIZE - 1), last.isMoreBtn ? last : moreCell];
};

const isOfType = ({ pushType }: HKPushBlock, type: string) => pushType?.toLowerCase() === type.toLowerCase();

/** Where "更多" of a horizontal strip leads. */
export const stripTarget = (block: HKPushBlock): Target => {
  const headerTitle = block.name ?? undefined;
  if (isOfType(block, PushType.topicProductItems))
    return to('SpotWineList', { topicCategory: block.id ?? undefined });
  if (isOfType(block, PushType.recommend)) return to('Recommend', { headerTitle });
  if (isOfType(block, PushType.FUTURE)) return futuresPage(block.urlParam);
  if (isOfType(block, PushType.spell)) return to('BoxWineList', { spellSaleInfoVisible: true });
  const known = [PushType.limitTime, PushType.newPro].find(type => isOfType(block, type));
  return to('PushPageTwoColumnWithoutHeader', { pushType: known ?? block.pushType ?? '', headerTitle });
};

/** Where "更多" of a two-column block leads. Unlike a strip, it carries its series in `urlParam`. */
export const blockTarget = (block: HKPushBlock): Target => {
  if (isOfType(block, 'OVERSEA')) return to('BoxWineList');
  if (!isOfType(block, PushType.topicProductItems)) return stripTarget(block);
  return to('SpotWineList', { topicCategory: ExtraUtil.getParam(block.urlParam ?? '', 'topicCategoryId') });
};

/** A topic block avoids a half-filled first or second row; undefined hides the whole block. */
export const blockProducts = ({ pushType, saleProductMobileList }: HKPushBlock) => {
  const products = saleProductMobileList ?? [];
  if (pushType !== PushType.topicProductItems) return products;
  if (products.length < 2) return undefined;
  return products.length === 3 ? products.slice(0, 2) : products;
};
