/** A file field of a multipart form. */
export interface UploadedFile {
  filename: string;
  type: string;
  size: number;
  content: () => Promise<ArrayBuffer>;
}

/** JSON, forms and multipart forms all become a record. A body that can't be read counts as a bad request. */
export const readBody = async (type = '', content: Buffer): Promise<unknown> => {
  if (content.length === 0) return {};
  if (!/form/.test(type)) return JSON.parse(content.toString());
  const form = await new Response(new Uint8Array(content), { headers: { 'content-type': type } }).formData();
  // React Native's global FormData type has no iterator.
  const fields = [...(form as unknown as Iterable<[string, string | File]>)];
  return Object.fromEntries(
    fields.map(([name, value]) => [name, typeof value === 'string' ? value : uploaded(value)]),
  );
};

const uploaded = (file: File): UploadedFile => ({
  filename: file.name,
  type: file.type,
  size: file.size,
  content: () => file.arrayBuffer(),
});
