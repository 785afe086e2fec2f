import type { CSSProperties, SyntheticEvent } from 'react';
import type { SliderTouchProps } from './SliderTouch.types';

/** An invisible range input: it handles mouse, touch and keys, also when the page is rotated. */
export const SliderTouch = ({ value, maximum, step, onDrag, onRelease }: SliderTouchProps) => {
  const release = ({ currentTarget }: SyntheticEvent<HTMLInputElement>) =>
    onRelease(Number(currentTarget.value));
  return (
    <input
      type="range"
      min={0}
      max={maximum}
      step={step}
      value={value}
      style={unseen}
      onChange={event => onDrag(Number(event.target.value))}
      onPointerUp={release}
      onPointerCancel={release}
      onKeyUp={release}
      onClick={event => event.stopPropagation()}
    />
  );
};

const unseen: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  touchAction: 'none',
};
