import { BasePage } from '@/components/screen/BasePage';
import { UrlUtil } from '@/config/UrlUtil';
import { ProductTypes } from '@/constants/enums';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';
import type { CommonParams } from '@/navigation/types';
import { CHINESE_WINES_SERIES, SortTypes } from '@/pages/Retrieval/retrievalModel';
import { osIsIos } from '@/platform/os';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Id } from '@/store/api/params';
import { promisedRequest } from '@/store/apiRequest/promisedRequest';
import { chineseWinesActions } from '@/store/chineseWines/actions';
import { currentStore } from '@/store/currentStore';
import { selectAccount } from '@/store/selectors';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';

const MINI_PROGRAM_CARD = '1';

export const request = promisedRequest(chineseWinesActions.GetListData_RequestStart);
export const channelApi = mainlandShopApi.ChineseWinesController;

export const fetchProducts = async (
  filter: { TopicCategoryIds: number } | { BrandId: Id },
  PageIndex: number,
) => {
  const query = {
    ...filter,
    Type: ProductTypes.SPOT,
    Sort: SortTypes.defaultType,
    Direction: '',
    PageIndex,
    PageSize: 20,
  };
  const { ProductList, TotalCount } = await request(mainlandShopApi.newGetProductList, query);
  return { items: ProductList, total: TotalCount };
};

interface ShareCard {
  /** In the mini program. */
  path: string;
  /** On the mobile mall. */
  link: string;
  title: string;
  picture?: string;
}

/** What the five pages of the Chinese-wines channel have in common. */
export abstract class ChannelPage<
  Props extends { navigation: RootNavigation; params: CommonParams },
  State = object,
> extends BasePage<Props, State> {
  protected readonly pageCodeTag = `${this.props.navigation.routeName}/`;
  protected readonly nav = pageNavigator(
    this.props.navigation,
    this.pageCodeTag,
    this.props.params.parentPageCodeTag,
  );

  /** `aid` is the sharing member's account id, 0 for a guest. */
  protected abstract shareCard(aid: Id): ShareCard;

  protected wxShare = () => {
    const { LoginState, UserInfo } = selectAccount(currentStore().getState());
    const { path, link, title, picture } = this.shareCard((LoginState && UserInfo?.AccountId) || 0);
    const url = `${UrlUtil.getMmallBaseUrl()}${link}`;
    // Android's outcomes have their toasts already; iOS calls back only after a success.
    const onDone = () => osIsIos && NoticeUtil.showToast({ text: '分享成功' });
    ShareUtil.shareByWeiXinMin(
      MINI_PROGRAM_CARD,
      path,
      title,
      '',
      url,
      picture ?? '',
      onDone,
      this.pageCodeTag,
    );
  };

  protected trace = (remark: string, index?: number) => ({
    remark,
    traceRoute: this.pageCodeTag,
    location: index === undefined ? undefined : index + 1,
  });

  protected openSearch = (remark = '点击搜索框', contentShowViewType?: 'searchResultView') =>
    this.nav.navigate(
      'Search',
      {
        productType: ProductTypes.SPOT,
        newRetrievalInitStateParams: { TopicCategoryIds: CHINESE_WINES_SERIES },
        contentShowViewType,
      },
      this.trace(remark),
    );

  protected openWinery = (brandId: Id, index: number) =>
    this.nav.navigate('ChineseWineryInfo', { brandId }, this.trace('点击中国名庄酒庄', index));

  protected consultCustomer = () => this.nav.navigate('ChatCustomer');
}
