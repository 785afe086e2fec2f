import { labelUploadSalt } from '@/config/settings';
import { compressPhoto } from '@/platform/photoCompression';
import { appendPhoto } from '@/platform/uploadFile';
import { md5Signature } from '../md5Signature';

const MAX_KILOBYTES = 250;

/** Screens tell this failure apart from all others. */
export class CompressionError extends Error {}

/** A multipart form: `fields` in their order, then the compressed photo as "redwine.jpg". */
export const photoForm = async (photoField: string, uri: string, fields: Record<string, string> = {}) => {
  const compressed = await compressPhoto(uri, MAX_KILOBYTES).catch(cause => {
    throw new CompressionError('Could not compress the photo', { cause });
  });
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  await appendPhoto(form, photoField, compressed, 'redwine.jpg');
  return form;
};

/** The form of the label recognition services, automatic and manual. */
export const signedLabelForm = (uri: string, fields: Record<string, string>) => {
  const timestamp = String(Date.now());
  const signature = md5Signature(timestamp, labelUploadSalt);
  return photoForm('redwine', uri, { ...fields, timestamp, signature, resultnew: 'true' });
};
