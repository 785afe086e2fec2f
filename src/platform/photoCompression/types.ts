/** Resolves the URI of a JPEG copy of at most `maxKilobytes`. Rejects when that can't be made. */
export type CompressPhoto = (uri: string, maxKilobytes: number) => Promise<string>;
