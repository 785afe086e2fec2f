import type { RootState } from '@/store/selectors';
import type { VirCabinetItem } from './records';

export type VirCabinetState = {
  WineCabinetRootStore_vir: Pick<RootState['WineCabinetRootStore_vir'], 'CabinetStore'>;
};

export const selectCabinetStore = (state: VirCabinetState) => state.WineCabinetRootStore_vir.CabinetStore;

export const selectCabinetData = (state: VirCabinetState) => selectCabinetStore(state).cabinetData;

export const selectLabelQueue = (state: VirCabinetState) =>
  selectCabinetStore(state).discernWineLableQueueList;

export const selectUser = ({ accountIndexStore: { UserInfo } }: RootState) => ({
  userName: UserInfo?.UserName ?? '',
  userId: UserInfo?.AccountId ?? 0,
});

export const isOwned = (cabinet?: VirCabinetItem | null) => cabinet?.userType === 0;
