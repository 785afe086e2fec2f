import { loadPageOf } from '@/store/kit/shopListWork';
import { newExpectShopIndexPageActions } from './actions';

export const loadPage = loadPageOf(newExpectShopIndexPageActions);
