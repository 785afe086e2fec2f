import { DeviceModel } from '../../constants/enums';
import type { CabinetProductModel } from '../../store/api/records';

export type BottomBarAction = 'favorite' | 'enterWineList' | 'buy' | 'addWineList';

const NOT_FOR_SALE = -1;

export const isCatalogueWine = ({ type }: CabinetProductModel) => !Number(type);

/** What the bar under a wine offers. A cabinet without a screen has neither favourites nor a choose-wine list. */
export const bottomBarActions = (
  wine: CabinetProductModel,
  deviceModel?: string | null,
): BottomBarAction[] => {
  const hasScreen = deviceModel !== DeviceModel.LB360;
  const offered: Record<BottomBarAction, boolean> = {
    favorite: hasScreen && isCatalogueWine(wine),
    enterWineList: hasScreen,
    buy: isCatalogueWine(wine) && wine.priceType !== NOT_FOR_SALE,
    addWineList: hasScreen && !!wine.positionStr,
  };
  return (Object.keys(offered) as BottomBarAction[]).filter(action => offered[action]);
};
