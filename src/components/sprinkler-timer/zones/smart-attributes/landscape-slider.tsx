import { Slider } from '@/components/core';
import { toPrecision } from '@/util/math';

interface LandscapeSliderProps {
  readonly label: string;
  readonly text: string | undefined;
  readonly value: number | undefined;
  readonly range: readonly [from: number, to: number, step: number];
  readonly places?: number;
  readonly onValueChange: (value: number) => void;
}

/** Sets a figure by hand. It is kept as exactly as it is shown, while the finger moves as well as in the end. */
export function LandscapeSlider({
  label,
  text,
  value,
  range: [minimumValue, maximumValue, step],
  places = 2,
  onValueChange,
}: LandscapeSliderProps) {
  const set = (next: number) => onValueChange(toPrecision(next, places));
  return (
    <Slider
      logId="landscape-slider"
      accessibilityLabel={label}
      accessibilityText={text}
      value={value}
      minimumValue={minimumValue}
      maximumValue={maximumValue}
      step={step}
      onValueChange={set}
      onSlidingComplete={set}
    />
  );
}
