import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Size } from './shrink';

/** No copy is larger. Decoded in full, a photo of 50 or 200 megapixels may exhaust the phone's memory. */
const DECODED = { maxWidth: 1600, maxHeight: 1600 };

/** Writes a resized copy to the cache folder and resolves its URI. */
export const saveJpeg = async (uri: string, resize: (size: Size) => Size, quality: number) => {
  const context = ImageManipulator.manipulate(uri, DECODED);
  const original = await context.renderAsync();
  const resized = await context.resize(resize(original)).renderAsync();
  try {
    return (await resized.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
  } finally {
    // Decoded photos take tens of megabytes, too much to leave to the garbage collector.
    for (const native of [resized, original, context]) native.release();
  }
};
