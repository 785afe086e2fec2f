import { File } from 'expo-file-system';
import { nativeModules } from '../nativeModules';
import { saveJpeg } from './jpeg';
import { fitWithin, shrink } from './shrink';
import type { CompressPhoto } from './types';

export const compressPhoto: CompressPhoto = async (uri, maxKilobytes) => {
  const { RNBridgeModule, CompressImageModule } = nativeModules;
  const path = uri.replace('file://', '');

  if (RNBridgeModule?.RNInvokeOCScaleImageCallBack) {
    const copy = await RNBridgeModule.RNInvokeOCScaleImageCallBack({
      originalUri: path,
      imageSize: maxKilobytes * 1024,
    });
    return required(copy?.uri);
  }
  if (CompressImageModule)
    return `file://${required(await CompressImageModule.compressImageToSizeReturnUrl(path, maxKilobytes))}`;

  const copy = await shrink(
    maxKilobytes,
    async (maxSide, quality) => new File(await saveJpeg(uri, size => fitWithin(size, maxSide), quality)),
  );
  return copy.uri;
};

const required = (file?: string) => {
  if (!file) throw new Error('The host app could not compress the photo');
  return file;
};
