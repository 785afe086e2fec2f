import { type AppendPhoto, FILE_PART_TYPE } from './types';

export const appendPhoto: AppendPhoto = async (form, field, uri, name) =>
  // React Native's FormData streams the file from this record; the DOM's types know only Blobs.
  form.append(field, { uri, type: FILE_PART_TYPE, name } as unknown as Blob);
