import { noShopProducts, shopListReducer } from '@/store/kit/shopList';

export const topicProductListPageStore = shopListReducer('topic_ProductList', noShopProducts);
