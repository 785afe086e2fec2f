import type { HomeConfiguration, HomeMenuItemModel } from '@/store/mainPage/records';
import { CommonStyle } from '@/theme/CommonStyle';

const { menuItemBg, menuItemBg_old, white, black3 } = CommonStyle;

const CABINETS = 'WineCabinetContain';
const cabinetFields = [
  'IconText',
  'IconTextColor',
  'IconH',
  'IconW',
  'IconUrl',
  'RightTopTipLogoUrl',
] as const;

/** For owners of a smart cabinet, the entry opens their cabinets instead of the advert. */
export const entryFor = (item: HomeMenuItemModel, ownsCabinet: boolean): HomeMenuItemModel => {
  if (item.Key !== CABINETS || !ownsCabinet) return item;
  const own = cabinetFields.flatMap(field => (item[`WC_${field}`] ? [[field, item[`WC_${field}`]]] : []));
  return {
    ...item,
    ...Object.fromEntries(own),
    ...(item.PageName !== CABINETS && { PageName: CABINETS, PageParams: { needLogin: true } }),
  };
};

export const cellColors = (
  { BackgroundColor, TextColor }: HomeMenuItemModel,
  unified?: HomeConfiguration['menuConfigUnifiedStyle'],
) => {
  const own = BackgroundColor === menuItemBg_old ? '' : BackgroundColor;
  const background = unified?.itemBackgroundColor || own || menuItemBg;
  return { background, label: TextColor || (background === menuItemBg ? black3 : white) };
};
