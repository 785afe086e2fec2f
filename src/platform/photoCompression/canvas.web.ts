import type { Size } from './shrink';

type Source = HTMLImageElement | HTMLVideoElement;

export const loadImage = async (src: string) => {
  const image = Object.assign(new Image(), { src });
  await image.decode();
  return image;
};

export const sizeOf = (source: Source): Size =>
  'videoWidth' in source
    ? { width: source.videoWidth, height: source.videoHeight }
    : { width: source.naturalWidth, height: source.naturalHeight };

export const encodeJpeg = (source: Source, { width, height }: Size, quality: number) =>
  new Promise<Blob>((resolve, reject) => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d')!;
    // JPEG has no transparency, and would turn it black.
    context.fillStyle = '#fff';
    context.fillRect(0, 0, width, height);
    context.drawImage(source, 0, 0, width, height);
    canvas.toBlob(blob => (blob ? resolve(blob) : reject(new Error('Empty picture'))), 'image/jpeg', quality);
  });
