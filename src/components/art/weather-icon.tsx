/*
 * Turns the weather word of a record into the name of a picture and draws it, or draws nothing
 * when no picture has that name. The component and other callers share `weatherPicture`, so they
 * agree on what can be shown.
 */
import { Picture } from './picture';
import type { StyleRef } from '@/styles/theme';
import { weather as pictures } from './weather';

type WeatherPicture = keyof typeof pictures;

/**
 * `Object.hasOwn` looks at the table's own keys only, so inherited property names don't pass.
 */
const isPictured = (name: string): name is WeatherPicture => Object.hasOwn(pictures, name);

/** The picture of the weather as a day's record names it; undefined where there is none. */
export function weatherPicture(weather: string | undefined): WeatherPicture | undefined {
  // Records join words with underscores, the keys with hyphens: `partly_cloudy` becomes
  // `weather-partly-cloudy`.
  const name = `weather-${(weather ?? '').replaceAll('_', '-')}`;
  return isPictured(name) ? name : undefined;
}

interface WeatherIconProps {
  readonly weather: string | undefined;
  readonly size?: number;
  readonly style?: StyleRef;
}

export function WeatherIcon({ weather, size = 24, style }: WeatherIconProps) {
  const name = weatherPicture(weather);
  return name === undefined ? null : <Picture name={name} size={size} style={style} />;
}
