export interface Size {
  width: number;
  height: number;
}

/** Keeps the aspect ratio and never enlarges. */
export const fitWithin = ({ width, height }: Size, maxWidth: number, maxHeight = maxWidth): Size => {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
};

/** Quality goes down before size does: small print must stay readable. */
const STEPS = [
  { maxSide: 1600, quality: 0.7 },
  { maxSide: 1600, quality: 0.4 },
  { maxSide: 1200, quality: 0.4 },
  { maxSide: 800, quality: 0.4 },
  { maxSide: 500, quality: 0.3 },
];

/** The first encoding that is small enough; `size` is in bytes. */
export const shrink = async <Encoded extends { size: number }>(
  maxKilobytes: number,
  encode: (maxSide: number, quality: number) => Promise<Encoded>,
) => {
  for (const { maxSide, quality } of STEPS) {
    const encoded = await encode(maxSide, quality);
    // A file that can't be read reports 0 bytes.
    if (encoded.size > 0 && encoded.size <= maxKilobytes * 1024) return encoded;
  }
  throw new Error(`The photo doesn't fit in ${maxKilobytes} KB`);
};
