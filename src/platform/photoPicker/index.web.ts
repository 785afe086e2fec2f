import { awaitAnswer } from '../phone/phone';
import { sampleAddress } from '../phone/sampleLabels';
import { encodeJpeg, loadImage, sizeOf } from '../photoCompression/canvas.web';
import { fitWithin } from '../photoCompression/shrink';
import { chooseFile } from './chooseFile.web';
import { messageOf, type PickPhoto } from './types';

export const pickPhoto: PickPhoto = async ({ quality, maxWidth, maxHeight }) => {
  try {
    const choice = await awaitAnswer<string>('photoLibrary');
    const uri = choice === 'file' ? await chooseFile() : choice !== 'cancel' && sampleAddress(choice);
    if (!uri) return { didCancel: true };
    const image = await loadImage(uri);
    const jpeg = await encodeJpeg(image, fitWithin(sizeOf(image), maxWidth, maxHeight), quality);
    return { assets: [{ uri: URL.createObjectURL(jpeg) }] };
  } catch (error) {
    return { errorMessage: messageOf(error) };
  }
};
