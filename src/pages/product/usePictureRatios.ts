import { useEffect, useState } from 'react';
import { pictureSize } from '@/components/ui/Picture';

/**
 * Measures pictures one after another. By address: height over width, null when the picture can't be loaded,
 * undefined while it is waiting. `retry` measures the failed ones again.
 */
export const usePictureRatios = (addresses: string[]) => {
  const [ratios, setRatios] = useState<Record<string, number | null | undefined>>({});
  const next = addresses.find(address => ratios[address] === undefined);
  useEffect(() => {
    if (next === undefined) return;
    const store = (ratio: number | null) => setRatios(known => ({ ...known, [next]: ratio }));
    pictureSize(next).then(
      ({ width, height }) => store(height / width || null),
      () => store(null),
    );
  }, [next]);
  const retry = () =>
    setRatios(known => Object.fromEntries(Object.entries(known).filter(([, ratio]) => ratio)));
  return { ratios, retry };
};
