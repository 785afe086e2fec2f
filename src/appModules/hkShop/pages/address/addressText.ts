import { ExtraUtil } from '@/utils/ExtraUtil';

/** Every address starts with it. */
export const REGION = '香港特别行政区';

export const detailOf = (postalAddress: unknown) => String(postalAddress ?? '').replace(REGION, '');

/**
 * Drops the first run of non-digits, which is all that typing can add, and all whitespace. A number copied from an
 * iPhone's contacts also ends in an invisible character.
 */
export const cleanPhone = (text: string) => ExtraUtil.trim(text.replace(/\D+/, '').replace(/\D+$/, ''), 'g');
