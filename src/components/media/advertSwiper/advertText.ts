import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** Sizes of the text under an advert's picture. */
export const TITLE_SIZE = 16;
export const CONTENT_SIZE = 14;
export const LINE_HEIGHT = 22;
export const MARGIN = 10;

const { isNullStr } = ExtraUtil;

/** The number of lines that a Chinese text needs. */
const linesOf = (text: string, fontSize: number, windowWidth: number) =>
  Math.ceil(text.length / Math.floor((windowWidth - 2 * MARGIN) / fontSize));

export const titleLines = (title: string, windowWidth: number) =>
  Math.min(linesOf(title, TITLE_SIZE, windowWidth), 2);

/** A short title leaves room for one more line. */
export const maxContentLines = (ofTitle: number) => (ofTitle === 2 ? 5 : 6);

/** The text height under the pictures: exact for a single advert, the maximum for several. */
export const textAreaHeight = (adverts: AdvertItem[], windowWidth: number): number => {
  const content = adverts.find(({ Content }) => !isNullStr(Content))?.Content;
  if (!content) return 0;
  const heightOf = (lines: number) => 34 + LINE_HEIGHT * lines;
  if (adverts.length > 1) return heightOf(2 + 5);
  const title = adverts[0]?.Title;
  const ofTitle = isNullStr(title) ? 2 : titleLines(title, windowWidth);
  const ofContent = linesOf(content, CONTENT_SIZE, windowWidth);
  return heightOf(ofTitle + Math.min(ofContent, maxContentLines(ofTitle)));
};
