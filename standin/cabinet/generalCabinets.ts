import type { CabinetItem } from '@/appModules/wineCabinet/store/api/records';
import { perShop, type Shop } from '../shop';
import { CABINET_OWNER } from './cabinets';

/** The cabinets that users have made themselves. */
export const generalCabinetsOf = perShop(() => [{ id: 101, name: '储藏室酒架', owner: CABINET_OWNER }]);

/** As they appear in the smart cabinets' list, which tells them by `userName` and `userId`. */
export const generalItemsOf = (shop: Shop, userName: string): CabinetItem[] =>
  generalCabinetsOf(shop)
    .filter(({ owner }) => owner === userName)
    .map(({ id, name }) => ({
      id,
      name,
      userName,
      userId: shop.member(userName)?.AccountId,
      isOnLine: false,
    }));
