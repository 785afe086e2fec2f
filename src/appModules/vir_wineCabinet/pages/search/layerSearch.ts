import type { Id } from '@/store/api/params';
import { allWines } from '../../store/CabinetStore';
import type { VirCabinetData, VirCabinetLayer } from '../../store/records';

/** The bottles whose Chinese name contains the whole keyword; case counts. */
export const findWineIds = (cabinet: VirCabinetData, keyword: string) =>
  allWines(cabinet)
    .filter(({ chineseName }) => keyword !== '' && chineseName?.includes(keyword))
    .map(({ id }) => id);

/** The layers that hold any of these bottles, with only them. */
export const layersWith = ({ layerDetail }: VirCabinetData, ids: Id[]): VirCabinetLayer[] =>
  (layerDetail ?? []).flatMap(({ layer, wines }) => {
    const found = wines?.filter(({ id }) => ids.includes(id)) ?? [];
    return found.length ? [{ layer, wines: found, wineCount: found.length }] : [];
  });
