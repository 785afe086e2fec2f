import { encodeJpeg, loadImage, sizeOf } from './canvas.web';
import { fitWithin, shrink } from './shrink';
import type { CompressPhoto } from './types';

export const compressPhoto: CompressPhoto = async (uri, maxKilobytes) => {
  const image = await loadImage(uri);
  const jpeg = await shrink(maxKilobytes, (maxSide, quality) =>
    encodeJpeg(image, fitWithin(sizeOf(image), maxSide), quality),
  );
  return URL.createObjectURL(jpeg);
};
