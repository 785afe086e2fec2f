/** A photo as a part of a multipart form: a Blob in a browser, {uri, type, name} on phones. */
export type AppendPhoto = (form: FormData, field: string, uri: string, name: string) => Promise<void>;

/** Not an image type, but the one that the retailer's servers expect of a file part. */
export const FILE_PART_TYPE = 'multipart/form-data';
