/** Random numbers from 0 to 1, seeded by the text, so that a picture looks the same each time. */
export const seededRandom = (text: string) => {
  let state = 2166136261;
  for (const char of text) state = Math.imul(state ^ char.charCodeAt(0), 16777619);
  const next = () => {
    state = Math.imul(state ^ (state >>> 15), state | 1);
    state ^= state + Math.imul(state ^ (state >>> 7), state | 61);
    return ((state ^ (state >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (low: number, high: number) => low + next() * (high - low),
    pick: <Item>(items: readonly Item[]): Item => items[Math.floor(next() * items.length)]!,
  };
};
export type Random = ReturnType<typeof seededRandom>;

export const picture = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content.join('')}</svg>`;

const serif = "Georgia,'Times New Roman','Noto Serif SC','Songti SC',STSong,'WenQuanYi Micro Hei',serif";
const sans = "'PingFang SC','Noto Sans SC','Microsoft YaHei','WenQuanYi Micro Hei',sans-serif";

interface Words {
  x: number;
  y: number;
  size: number;
  fill: string;
  /** The text shrinks until it fits. */
  width?: number;
  anchor?: 'start' | 'middle' | 'end';
  weight?: number;
  spacing?: number;
  opacity?: number;
  italic?: boolean;
  sans?: boolean;
}

export const words = (text: string, style: Words) => {
  const { x, y, fill, width, anchor = 'middle', weight = 400, spacing = 0, opacity = 1, italic } = style;
  const natural = lengthOf(text) * style.size + text.length * spacing;
  const size = width && natural > width ? (style.size * width) / natural : style.size;
  return `<text x="${x}" y="${y}" font-family="${style.sans ? sans : serif}" font-size="${round(size)}" font-weight="${weight}" fill="${fill}" text-anchor="${anchor}"${spacing ? ` letter-spacing="${spacing}"` : ''}${italic ? ' font-style="italic"' : ''}${opacity < 1 ? ` opacity="${opacity}"` : ''}>${escaped(text)}</text>`;
};

/** In sizes of the letter; Chinese characters are as wide as they are high. */
export const lengthOf = (text: string) =>
  [...text].reduce((sum, char) => sum + (char > '\u2e80' ? 1 : /[A-ZÉÈMW0-9]/.test(char) ? 0.66 : 0.5), 0);

const escaped = (text: string) => text.replace(/[&<>"]/g, char => `&#${char.charCodeAt(0)};`);

type Stop = [offset: number, color: string, opacity?: number];
const stops = (list: Stop[]) =>
  list
    .map(([at, color, opacity = 1]) => {
      const clear = opacity < 1 ? ` stop-opacity="${opacity}"` : '';
      return `<stop offset="${at}" stop-color="${color}"${clear}/>`;
    })
    .join('');

/** A gradient from left to right. */
export const linear = (id: string, ...list: Stop[]) =>
  `<linearGradient id="${id}">${stops(list)}</linearGradient>`;

/** A gradient from top to bottom. */
export const linearDown = (id: string, ...list: Stop[]) =>
  `<linearGradient id="${id}" x1="0" x2="0" y1="0" y2="1">${stops(list)}</linearGradient>`;

/** A gradient from the middle outwards. */
export const radial = (id: string, ...list: Stop[]) => radialAt(id, [0.5, 0.5, 0.5], ...list);

export const radialAt = (id: string, [cx, cy, r]: [cx: number, cy: number, r: number], ...list: Stop[]) =>
  `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stops(list)}</radialGradient>`;

export const round = (value: number) => Math.round(value * 10) / 10;
