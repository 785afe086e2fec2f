import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import program from 'zxing-wasm/reader/zxing_reader.wasm?url';
import { type CodeKind, kindOf } from './types';

// By default the library fetches its WebAssembly from a CDN.
prepareZXingModule({ overrides: { locateFile: () => program } });

/** A function that finds the codes of these kinds in a picture. */
export const createCodeReader = async (kinds: readonly CodeKind[]) => {
  const formats = (await BarcodeDetector.getSupportedFormats()).filter(format =>
    kinds.includes(kindOf(format)!),
  );
  const detector = new BarcodeDetector({ formats });
  return async (picture: HTMLVideoElement | Blob) =>
    (await detector.detect(picture)).map(({ rawValue, format }) => ({ data: rawValue, type: format }));
};
