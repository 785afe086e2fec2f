import type { RootState } from '@/store/selectors';
import { isSame } from './CabinetStore';
import type { VirCabinetItem, VirCabinetWineItem } from './records';

export type VirCabinetState = {
  WineCabinetRootStore_vir: Pick<RootState['WineCabinetRootStore_vir'], 'CabinetStore'>;
};

export const selectCabinetStore = (state: VirCabinetState) => state.WineCabinetRootStore_vir.CabinetStore;

export const selectCabinetData = (state: VirCabinetState) => selectCabinetStore(state).cabinetData;

export const selectLabelQueue = (state: VirCabinetState) =>
  selectCabinetStore(state).discernWineLableQueueList;

/** The queue's entry with this bottle's photo. */
export const selectQueuedPhoto = (state: VirCabinetState, id: unknown) =>
  selectLabelQueue(state).find(
    ({ imageUri, virWineIds }) => !!imageUri && virWineIds.some(other => isSame(other, id)),
  );

/** Without a photo in the queue nothing will name a waiting bottle but the user. */
export const selectIsBeingRecognised = (
  state: VirCabinetState,
  { id, isRecognition }: VirCabinetWineItem,
) => {
  const photo = selectQueuedPhoto(state, id);
  return !isRecognition && !!photo && !photo.isUnrecognised;
};

export const selectUser = ({ accountIndexStore: { UserInfo } }: RootState) => ({
  userName: UserInfo?.UserName ?? '',
  userId: UserInfo?.AccountId ?? 0,
});

export const isOwned = (cabinet?: VirCabinetItem | null) => cabinet?.userType === 0;
