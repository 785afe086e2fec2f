import { CabinetState, DeviceModel } from '../../constants/enums';
import type { CabinetItem, CabinetPictures, CurrentCabinet } from '../../store/api/records';

export type HeaderType = 'WithScreen' | 'WithNoScreen' | 'VirCabinet';
export type CabinetGroups = Record<HeaderType, CabinetItem[]>;

export const headerTypes: HeaderType[] = ['WithScreen', 'WithNoScreen', 'VirCabinet'];

/** Splits cabinets by kind and keeps their order. A general cabinet gets the type 'VirCabinet'. */
export const groupCabinets = (
  cabinets: CabinetItem[],
  isGeneral = (cabinet: CabinetItem) => !!cabinet.userName,
) => {
  const groups: CabinetGroups = { WithScreen: [], WithNoScreen: [], VirCabinet: [] };
  for (const cabinet of cabinets) {
    if (cabinet.cabinetType === DeviceModel.LB360) groups.WithNoScreen.push(cabinet);
    else if (isGeneral(cabinet)) groups.VirCabinet.push({ ...cabinet, cabinetType: DeviceModel.VirCabinet });
    else groups.WithScreen.push(cabinet);
  }
  return groups;
};

/** What a card shows, and what is saved as the current cabinet when it is opened. */
export const cardOf = (item: CabinetItem, pictures: CabinetPictures[]): CurrentCabinet => {
  const { id, name, code, count, cabinetType, temperature, setTemp } = item;
  return {
    id,
    name,
    code,
    wineCount: count,
    cabinetType,
    temperature,
    setTemp,
    state: item.isOnLine && !item.standBy ? CabinetState.ONLINE : CabinetState.OFFLINE,
    pictureUrlList: pictures.find(({ cabinetCode }) => cabinetCode === code)?.pictureUrlList ?? null,
  };
};
