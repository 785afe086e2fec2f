/** A photo as a part of a multipart form: a Blob in a browser, {uri, type, name} on phones. */
export type AppendPhoto = (form: FormData, field: string, uri: string, name: string) => Promise<void>;
