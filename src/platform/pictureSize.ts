import { Image } from 'react-native';
import { reach } from './backend';

/** The natural size of a remote picture; rejects when it can't be loaded. */
export const pictureSize = (url: string): Promise<{ width: number; height: number }> =>
  new Promise((resolve, reject) =>
    Image.getSize(reach(url), (width, height) => resolve({ width, height }), reject),
  );
