/*
 * Lays the server's placed bottles out as a fixed grid of 14 layers with 8 columns, and tells
 * whether a bottle is among those chosen.
 */
import type { CabinetWineItem, LayerResult, WinePosition } from '../api/records';

export interface CabinetLayer {
  /** Holds big bottles, without positions. */
  isFreeStorage: boolean;
  /**
   * Null on a free-storage layer; otherwise one entry per column, A to H, with a null wineItem
   * where no bottle stands.
   */
  layerProductList: { columnName: string; wineItem: CabinetWineItem | null }[] | null;
}

type Bottle = Pick<WinePosition, 'rfid' | 'position'>;

const LAYER_COUNT = 14;
const COLUMNS = [...'ABCDEFGH'];

/**
 * Two bottles without an rfid must not count as the same one, hence the test for a non-empty
 * value.
 */
export const isSameBottle = (entry: Bottle, wine: Bottle) =>
  !!entry.rfid && entry.rfid === wine.rfid && entry.position === wine.position;

export const cabinetLayerConstructUtil = {
  getCabinetLayerListByType(layerResult: LayerResult[], cabinetType?: string | null): CabinetLayer[] {
    // Layers count from 0, so 13 is the last of the 14.
    const freeLayers = cabinetType === 'LB-2400' ? [13] : [0, 6, 13];
    return Array.from({ length: LAYER_COUNT }, (_, index) => {
      if (freeLayers.includes(index)) return { isFreeStorage: true, layerProductList: null };
      // Number(null) is 0, so without the null test a result with no layer would be taken for
      // layer 0.
      const wines = layerResult.find(({ layer }) => layer != null && Number(layer) === index)?.productList;
      return {
        isFreeStorage: false,
        layerProductList: COLUMNS.map(columnName => ({
          columnName,
          wineItem: wines?.find(wine => wine.column === columnName) ?? null,
        })),
      };
    });
  },

  isExistInWineList: (chooseList?: Bottle[] | null, wineItem?: Bottle | null) =>
    !!wineItem && !!chooseList?.some(entry => isSameBottle(entry, wineItem)),
};
