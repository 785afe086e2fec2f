import type { AdvertImageAd } from '@/store/popup/records';

/** The recognition result page. It opens often, so its adverts show once a day unless they set an interval. */
export const RECOGNITION_RESULT = 'App_PaiZhaoChaJiu_Result';

/** What was stored with the last shown advert: the adverts by their position. */
export type PopupRecord = Record<number, AdvertImageAd>;

interface Choice {
  /** All adverts, as they are to be stored. */
  adverts: AdvertImageAd[];
  /** The one to show now. */
  shown: AdvertImageAd;
}

/** The first advert that is new at its position or whose interval has passed. */
export const choosePopup = (
  adverts: AdvertImageAd[],
  stored: PopupRecord | undefined,
  pageCode: string,
  now: number,
): Choice | undefined => {
  const dated = adverts.map((advert, index) => {
    const before = stored?.[index];
    return {
      ...advert,
      GetDataTime: now,
      ...(pageCode === RECOGNITION_RESULT && { ShowTimeInterval: advert.ShowTimeInterval || 1440 }),
      // Otherwise the other adverts would lose their last shown time.
      LastShowTime: before?.ImageUrl === advert.ImageUrl ? before?.LastShowTime : undefined,
    };
  });
  const shown = dated.find(
    ({ ImageUrl, LastShowTime, ShowTimeInterval = 0 }) =>
      ImageUrl && (!LastShowTime || now - LastShowTime > ShowTimeInterval * 60_000),
  );
  if (!shown) return undefined;
  shown.LastShowTime = now;
  return { adverts: dated, shown };
};
