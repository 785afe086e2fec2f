import { pictureSize } from '@/components/ui/Picture';
import type { CommonParams } from '@/navigation/types';
import type { PhotoIntakeParams } from '../../params';

export type IntakeParams = PhotoIntakeParams & Pick<CommonParams, 'isHomeNavigation'>;

/** What every page of an intake passes to the next, which shows without a slide. */
export const nextParams = ({ rfId = null, bindType = null, isHomeNavigation = false }: IntakeParams) => ({
  rfId,
  bindType,
  isHomeNavigation,
  transitionSpec: { duration: 0 },
});

/** A photo for `SubmitWineInfo`, with its size when that can be read. */
export const photoParams = async (imageUri?: string) => {
  const size = imageUri ? await pictureSize(imageUri).catch(() => undefined) : undefined;
  return { imageUri, ...(size && { imageWidth: size.width, imageHeight: size.height }) };
};
