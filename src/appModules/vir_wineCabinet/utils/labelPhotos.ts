import { reach } from '@/platform/backend';
import { keptPhotos } from '@/platform/keptPhotos';
import { isKeptPhoto } from '@/platform/keptPhotos/types';

/** New photos. Their bottles are on the way to the server, and enter the queue once they exist. */
const unqueued = new Set<string>();

/** The photos of the recognition queue. */
export const labelPhotos = {
  /** If the copy fails, use the camera's temporary file, which lasts until a restart. */
  async keep(uri: string) {
    const kept = await keptPhotos.keep(uri).catch(() => uri);
    unqueued.add(kept);
    return kept;
  },

  /** Call it once the photo is in the queue, or is no longer needed. */
  release: (imageUri: string) => void unqueued.delete(imageUri),

  /** Resolves undefined when the photo is gone, and rejects when the storage can't be read. */
  open: async (imageUri: string) => (isKeptPhoto(imageUri) ? keptPhotos.open(imageUri) : reach(imageUri)),

  // What can't be removed now is left to the next `removeAllBut`.
  async remove(imageUri?: string | null) {
    if (imageUri && isKeptPhoto(imageUri)) await keptPhotos.remove(imageUri).catch(() => {});
  },

  async removeAllBut(needed: (string | null | undefined)[]) {
    const kept = await keptPhotos.list().catch(() => []);
    const used = [...needed, ...unqueued];
    await Promise.all(kept.filter(address => !used.includes(address)).map(labelPhotos.remove));
  },
};
