/*
 * Shows the year picker in a sheet at the bottom of the screen. The parent owns the ref and opens
 * the sheet through it; the component only closes it.
 */
import type { RefObject } from 'react';
import { useWindowDimensions } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import type { Vintage } from '../../data/checkYearData';
import { ModalOfCheckYear } from '../../hkKitBarrel';

interface Props {
  sheet: RefObject<ModalBoxHandle | null>;
  checkedYear: Partial<Vintage>;
  onChange: (vintage: Vintage) => void;
}

export const YearSheet = ({ sheet, checkedYear, onChange }: Props) => {
  // The sheet takes 40% of the window but at least 250: a height of 800 gives 320, while 600 would
  // give 240 and is raised to 250.
  const height = Math.max(250, useWindowDimensions().height * 0.4);
  const close = () => sheet.current?.close();
  return (
    <ModalBox ref={sheet} position="bottom" swipeToClose={false} style={{ height }}>
      <ModalOfCheckYear
        checkedYear={checkedYear}
        closeModal={close}
        onCheckedYearChanged={vintage => {
          // The parent learns the vintage before the sheet starts to close.
          onChange(vintage);
          close();
        }}
      />
    </ModalBox>
  );
};
