import type { PopupAdvert } from '@/store/popup/records';
import type { SearchPopEntry } from '@/store/search/records';

/** The popup for this search text or wine; the first valid match wins. */
export const searchPopFor = (
  entries: SearchPopEntry[],
  looked: { text: string } | { wineId: string },
  now = Date.now(),
): PopupAdvert | undefined => {
  const entry = entries.find(
    ({ words, wineids, begin, end, image }) =>
      image &&
      timeOf(begin) < now &&
      now < timeOf(end) &&
      ('text' in looked
        ? words !== '' && words?.split('|').some(word => looked.text.includes(word))
        : wineids?.split('|').includes(looked.wineId)),
  );
  return entry && { AdType: 2, Data: { ImageUrl: entry.image, Url: entry.appurl } };
};

/** "2024-05-01 10:00:00" is local time; JavaScript engines parse that format differently. */
const timeOf = (text: string) => {
  const [year, month = 1, ...rest] = (String(text).match(/\d+/g) ?? []).map(Number);
  return year === undefined ? Number.NaN : new Date(year, month - 1, ...rest).getTime();
};
