import type { Seal } from '../bundleUpdate/bundleSeal';
import { phoneSetting } from './phone';

// Signed once with the private key of `bundleMakerKey`, which was then discarded.
const code = 'globalThis.bundle = "204";';
const seal: Seal = {
  digest: '379c50703012b31be35ca4a2fede2e55d01942bcaa8c6981f9e2e7f24919152d',
  signature: 'D3+jY6BExq1YTL86XL9cYOp9qKJc/sVTv9b1Jk8CMhNScRcqTk44xG4p7jVghHiAvVyWkN4oi22PnOuNGaMZbQ==',
};
const foreignSignature =
  'sU79AoB0AR0HZOJB5fsxEgcaxo+KwR+ri1XduQySYBmrFRIn6/CPINUiwGDo8VCaQGS1wTNcEbKUUVF3InGUZA==';

/** Simulates the update service's download. */
export const downloadOffered = async (): Promise<{ bundle: Uint8Array<ArrayBuffer>; seal: Seal }> => {
  const { download = 'good', delayMs = 300 } = phoneSetting('bundleUpdate') ?? {};
  await new Promise(resolve => setTimeout(resolve, delayMs));
  if (download === 'silence') return new Promise(() => {});
  if (download === 'fails') throw new Error('下载失败');
  return {
    bundle: new TextEncoder().encode(download === 'damaged' ? `${code} ` : code),
    seal: download === 'forged' ? { ...seal, signature: foreignSignature } : seal,
  };
};
