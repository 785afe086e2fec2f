import { PagedLoader, type PageResult } from '@/components/screen/PagedLoader';
import { currentStore } from '@/store/currentStore';
import type { PagedList } from '@/store/kit/pagedList';
import { newTopicProductListPageActions } from '@/store/newTopicProductListPage/actions';
import type { ProductFilterModel, ProductItemModel } from '@/store/productList/records';
import type { RootState } from '@/store/selectors';
import { initialRetrievalState, pageQuery, type RetrievalState, type ValueTab } from './retrievalModel';

export const fetchProductPage = (query: ProductFilterModel) =>
  new Promise<PageResult<ProductItemModel>>((resolve, reject) =>
    currentStore().dispatch(
      newTopicProductListPageActions.newProductList_requestStart({
        ...query,
        callBackSuccessFn: page => resolve({ items: page.ProductList, total: page.TotalCount }),
        callBackFailFn: reject,
      }),
    ),
  );

/** The size of a vintage tab's list. The count request can't name a vintage, so the list's own request gives it. */
export const countOfVintage = async (state: Partial<RetrievalState>, year: ValueTab) => {
  const query = pageQuery(1, { ...initialRetrievalState(), ...state, PageSize: 1 }, year);
  return (await fetchProductPage(query)).total ?? 0;
};

/** A filtered list that its page keeps, so that a search opened from a series leaves the series alone. */
export const filteredProducts = (query: (pageIndex: number) => ProductFilterModel) =>
  new PagedLoader(pageIndex => fetchProductPage(query(pageIndex)));

/** Makes a `SliceLoader` selector that joins a slice's pages into one list. */
export const selectProducts = (selectSlice: (state: RootState) => PagedList) => {
  let pages: PagedList['productList'] | undefined;
  let items: ProductItemModel[] = [];
  return (state: RootState) => {
    const { productList, showFoot, pageNo } = selectSlice(state);
    if (productList !== pages) items = productList.flatMap(({ data }) => data);
    pages = productList;
    return { items, showFoot, pageNo };
  };
};
