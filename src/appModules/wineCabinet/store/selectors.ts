/*
 * Reads the current cabinet and the chosen wines from the wine cabinet's state.
 */
import type { RootState } from '@/store/selectors';

export const selectCurrentCabinet = (state: RootState) =>
  state.WineCabinetRootStore.BindCabinetStore.currentCabinet;

export const selectChosenWines = (state: RootState) => state.WineCabinetRootStore.WineListStore.ListData;
