// Draws the app's pictures: node scripts/pictures/draw.mjs [file name filter]
// Their text needs the fonts Noto Serif CJK SC and Noto Sans CJK SC.
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { bottles } from './bottles.mjs';
import { cabinetIntake } from './cabinetIntake.mjs';
import { cabinetKit } from './cabinetKit.mjs';
import { cabinetList } from './cabinetList.mjs';
import { generalCabinet } from './generalCabinet.mjs';
import { headers } from './headers.mjs';
import { house, knowledgeIcons, menuIcons, tiles } from './home.mjs';
import { hongKong } from './hongKong.mjs';
import { hongKongTopics } from './hongKongTopics.mjs';
import { labelCamera } from './labelCamera.mjs';
import { computerLogin } from './login.mjs';
import { mall } from './mall.mjs';
import { marks, volume } from './marks.mjs';
import { memberCenter } from './memberCenter.mjs';
import { aboutLogo, messageIcons } from './messages.mjs';

/**
 * Lists are spread, while volume, computerLogin and aboutLogo are single pictures and go in as
 * they are. Pictures are written in this order, so of two with the same file the later one would
 * win.
 */
const all = [
  ...bottles,
  ...cabinetIntake,
  ...cabinetKit,
  ...cabinetList,
  ...generalCabinet,
  ...headers,
  ...mall,
  ...marks,
  volume,
  ...menuIcons,
  ...knowledgeIcons,
  ...tiles,
  ...house,
  ...hongKong,
  ...hongKongTopics,
  ...labelCamera,
  computerLogin,
  ...memberCenter,
  ...messageIcons,
  aboutLogo,
];
/**
 * Matched as a case-sensitive part of the whole path, folders included, so topicIcon selects a
 * folder and wifi selects files by name.
 */
const wanted = process.argv[2] ?? '';

/** Takes SVG at its display size and renders it at 3x. */
const still = ({ width, height, scale = 3 }, svg) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${svg}</svg>`,
    ),
  );

/**
 * Returns a sharp pipeline that has not run yet; the loop's toFile renders and writes it. The
 * settings depend on the format: quality counts for JPEG, colours for PNG.
 */
const encoded = async picture => {
  const { file, svg, frames, colours = 64, quality = 78 } = picture;
  if (frames) {
    // Each frame is an SVG body of the picture's size. Promise.all keeps the frames in order
    // however the renders finish, and the GIF shows each for 90 ms.
    const stills = await Promise.all(frames.map(frame => still(picture, frame).png().toBuffer()));
    return sharp(stills, { join: { animated: true } }).gif({ delay: stills.map(() => 90), colours: 16 });
  }
  // Anything not ending in .jpg becomes a palette PNG. The 4:4:4 setting keeps colour at full
  // resolution, so thin coloured lines and letters do not smear in the JPEG.
  return file.endsWith('.jpg')
    ? still(picture, svg).jpeg({ quality, mozjpeg: true, chromaSubsampling: '4:4:4' })
    : still(picture, svg).png({ palette: true, colours, dither: 0.8, effort: 10 });
};

// One picture is finished before the next starts, and a failure ends the run with the remaining
// ones undrawn.
for (const picture of all.filter(({ file }) => file.includes(wanted))) {
  // Resolved from this script's own place, so the command works from any working directory.
  const path = fileURLToPath(new URL(`../../${picture.file}`, import.meta.url));
  // Comes before toFile, which does not create missing folders.
  mkdirSync(dirname(path), { recursive: true });
  const { size } = await (await encoded(picture)).toFile(path);
  console.log(`${(size / 1024).toFixed(1).padStart(6)} KB  ${picture.file}`);
}
