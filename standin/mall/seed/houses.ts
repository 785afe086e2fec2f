import { estateOf } from '../profiles';
import { wines } from './wines';

/** The series of the Chinese estates. */
export const CHINESE_WINES = 51;

/** The estates of the Chinese channel. Each has one wine, and a list of products may be limited to it. */
export const houses = wines
  .filter(({ seriesId }) => seriesId === CHINESE_WINES)
  .map((wine, index) => ({ Id: index + 1, wine, name: estateOf(wine) }));
