export interface SliderTouchProps {
  value: number;
  maximum: number;
  step: number;
  onDrag: (value: number) => void;
  onRelease: (value: number) => void;
}
