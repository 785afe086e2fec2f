import { type Ref, useImperativeHandle, useRef } from 'react';
import { WheelPicker, type WheelPickerHandle } from '@/components/ui/WheelPicker';
import { Colors } from '../constants/CabinetColors';

export interface TemperatureWheelHandle {
  /** Selects the nearest temperature that a cabinet can be set to. */
  open(degrees: number): void;
  close(): void;
}

interface Props {
  ref: Ref<TemperatureWheelHandle>;
  onConfirm: (degrees: number) => void;
}

const [COLDEST, WARMEST] = [5, 20];
const temperatures = Array.from({ length: WARMEST - COLDEST + 1 }, (_, index) => COLDEST + index);
const colors = { background: Colors.black25, text: Colors.whiteD1, accent: Colors.gold, line: Colors.gray40 };

export const TemperatureWheel = ({ ref, onConfirm }: Props) => {
  const wheel = useRef<WheelPickerHandle<number>>(null);
  useImperativeHandle(ref, () => ({
    open: degrees => wheel.current?.open(Math.min(Math.max(Math.round(degrees), COLDEST), WARMEST)),
    close: () => wheel.current?.close(),
  }));
  return (
    <WheelPicker
      ref={wheel}
      title="设置温度"
      values={temperatures}
      colors={colors}
      backdropColor={Colors.veil}
      onConfirm={onConfirm}
    />
  );
};
