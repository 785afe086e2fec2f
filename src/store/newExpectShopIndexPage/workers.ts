import { loadPageOf } from '@/store/kit/shopListWorker';
import { newExpectShopIndexPageActions } from './actions';

export const loadPage = loadPageOf(newExpectShopIndexPageActions);
