import type { RootParams } from '@/navigation/rootParams';
import type { VintageItem, WineDatabaseReply } from '@/store/wineInfo/records';

type Year = VintageItem['Year'] | undefined;

/** Years come as numbers and as text. */
export const isSameYear = (a: Year, b: Year) => String(a) === String(b);

/** The overview, which isn't tied to a vintage. */
export const overviewItem = (WineId: string): VintageItem => ({ Id: '', WineId, Year: '概览' });

/** The vintages to offer, and the one to start on. The overview is offered only when no vintage fits. */
export const firstVintage = (
  { wineData, VintageShowYear }: Partial<WineDatabaseReply>,
  { resId = '', year, noYearShowNoCheckYearItem }: RootParams['WineRecognitionResultIndex'],
) => {
  const vintages = wineData?.Vintages ?? [];
  const find = (wanted: Year) =>
    Number(wanted) > 0 ? vintages.find(({ Year }) => isSameYear(Year, wanted)) : undefined;
  const chosen = find(year) ?? (noYearShowNoCheckYearItem ? undefined : find(VintageShowYear));
  if (chosen) return { vintages, checkedYear: chosen };
  const overview = overviewItem(resId);
  return { vintages: vintages.length ? [overview, ...vintages] : [], checkedYear: overview };
};
