// Builds the icon font and the code points of its names from iconfont/glyphs.txt.
import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

const at = path => fileURLToPath(new URL(path, import.meta.url));
const read = path => readFileSync(at(path), 'utf8');

// The icons keep a margin of 2 units; half of it goes, so that a glyph is about as tall as the size says.
const drawing = source =>
  read(
    source.startsWith('./')
      ? `iconfont/drawings/${source}.svg`
      : `../node_modules/@mdi/svg/svg/${source}.svg`,
  ).replace('viewBox="0 0 24 24"', 'viewBox="1 1 22 22"');

const glyphs = read('iconfont/glyphs.txt')
  .split('\n')
  .filter(line => line && !line.startsWith('#'))
  .map(line => line.split(/\s+/))
  .map(([hex, name, source]) => ({ codePoint: Number.parseInt(hex, 16), name, source }));

const font = async () => {
  const outlines = new SVGIcons2SVGFontStream({
    fontName: 'iconfont',
    fontHeight: 1100,
    descent: 200,
    round: 1,
    log: () => {},
  });
  for (const { codePoint, source } of glyphs) {
    const unicode = String.fromCodePoint(codePoint);
    const metadata = { unicode: [unicode], name: `u${codePoint.toString(16)}` };
    outlines.write(Object.assign(Readable.from([drawing(source)]), { metadata }));
  }
  outlines.end();
  const copyright = 'Most drawings: Material Design Icons by Pictogrammers, Apache License 2.0';
  // Without a timestamp the build is reproducible.
  return Buffer.from(svg2ttf(await text(outlines), { ts: 0, version: '1.0', copyright }).buffer);
};

const names = () => {
  const codePoints = new Map(glyphs.map(({ name, codePoint }) => [`icon-${name}`, codePoint]));
  return `// Written by \`npm run icons\` from scripts/iconfont/glyphs.txt.
export const codePoints = {
${[...codePoints].map(([name, codePoint]) => `  '${name}': 0x${codePoint.toString(16)},\n`).join('')}};
`;
};

/** The generated files, by path. */
export const build = async () => ({
  '../src/components/ui/icons/Iconfont.ttf': await font(),
  '../src/components/ui/icons/codePoints.ts': Buffer.from(names()),
});

if (process.argv[1] === at('iconfont.mjs'))
  for (const [path, content] of Object.entries(await build())) writeFileSync(at(path), content);
