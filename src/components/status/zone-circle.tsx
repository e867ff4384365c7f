import { Circle } from '../circles/circle-button';

/** The number of a zone's station. */
export const ZoneCircle = ({ station }: { readonly station: number }) => (
  <Circle size={32} style={['bg-dark-blue', 'text-white', 'bold']}>
    {station}
  </Circle>
);
