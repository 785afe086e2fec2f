import { type AppendPhoto, FILE_PART_TYPE } from './types';

export const appendPhoto: AppendPhoto = async (form, field, uri, name) => {
  const photo = await (await fetch(uri)).blob();
  form.append(field, photo.slice(0, photo.size, FILE_PART_TYPE), name);
};
