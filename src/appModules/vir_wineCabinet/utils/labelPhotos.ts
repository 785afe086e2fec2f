import { reach } from '@/platform/backend';
import { keptPhotos } from '@/platform/keptPhotos';
import { isKeptPhoto } from '@/platform/keptPhotos/types';

/** The photos of the recognition queue. */
export const labelPhotos = {
  /** If the copy fails, use the camera's temporary file, which lasts until a restart. */
  keep: (uri: string) => keptPhotos.keep(uri).catch(() => uri),

  /** Resolves undefined when the photo is gone, and rejects when the storage can't be read. */
  open: async (imageUri: string) => (isKeptPhoto(imageUri) ? keptPhotos.open(imageUri) : reach(imageUri)),

  // What can't be removed now is left to the next `removeAllBut`.
  async remove(imageUri?: string | null) {
    if (imageUri && isKeptPhoto(imageUri)) await keptPhotos.remove(imageUri).catch(() => {});
  },

  async removeAllBut(needed: (string | null | undefined)[]) {
    const kept = await keptPhotos.list().catch(() => []);
    await Promise.all(kept.filter(address => !needed.includes(address)).map(labelPhotos.remove));
  },
};
