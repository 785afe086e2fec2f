import { useEffect, useState } from 'react';
import { isKeptPhoto } from '@/platform/keptPhotos/types';
import { useAppSelector } from '@/store/selectors';
import type { VirCabinetWineItem } from '../store/records';
import { selectQueuedPhoto } from '../store/selectors';
import { labelPhotos } from '../utils/labelPhotos';

/** While the server has no picture of a bottle, its queued photo shows. */
export const useWinePicture = ({ id, pictureUrl }: Partial<VirCabinetWineItem>) => {
  const address = useAppSelector(state => pictureUrl || selectQueuedPhoto(state, id)?.imageUri || '');
  const [opened, setOpened] = useState<{ address: string; uri?: string }>();
  useEffect(() => {
    if (isKeptPhoto(address))
      labelPhotos.open(address).then(
        uri => setOpened({ address, uri }),
        () => {},
      );
  }, [address]);
  if (!isKeptPhoto(address)) return address;
  return opened?.address === address ? opened.uri : undefined;
};
