/** Photos that outlive a restart: the camera's own are in a cache folder, or in a page's memory. */
export interface KeptPhotos {
  /** Copies a photo to lasting storage. Resolves the copy's address, which is safe to persist. */
  keep(uri: string): Promise<string>;
  /** A URI to show or upload in this run; undefined when the photo is gone. */
  open(address: string): Promise<string | undefined>;
  remove(address: string): Promise<void>;
  /** The addresses of all kept photos. */
  list(): Promise<string[]>;
}

const SCHEME = 'kept-photo:';

export const isKeptPhoto = (address: string) => address.startsWith(SCHEME);

export const addressOf = (fileName: string) => SCHEME + fileName;

/** Addresses also come from storage and servers, so sanitise them to stay inside the folder. */
export const fileNameOf = (address: string) => address.slice(SCHEME.length).replace(/[^\w.-]|^\./g, '_');

export const newAddress = () => addressOf(`${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`);
