import { disc } from './paths';
import { square } from './drawing';

const octagon =
  'M8.2 2h7.6a1.5 1.5 0 0 1 1.1.4l4.7 4.7a1.5 1.5 0 0 1 .4 1.1v7.6a1.5 1.5 0 0 1-.4 1.1l-4.7 4.7a1.5 1.5 0 0 1-1.1.4' +
  'H8.2a1.5 1.5 0 0 1-1.1-.4l-4.7-4.7a1.5 1.5 0 0 1-.4-1.1V8.2a1.5 1.5 0 0 1 .4-1.1l4.7-4.7A1.5 1.5 0 0 1 8.2 2z';
const triangle = 'M10.3 3.7a2 2 0 0 1 3.4 0l7.9 13.6a2 2 0 0 1-1.7 3H4.1a2 2 0 0 1-1.7-3z';
const camera = 'M9 3.5h6l1.8 2.5H20a2 2 0 0 1 2 2v10.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h3.2z';

/** Marks beside words or over a picture. Each has a shape of its own, not only a colour. */
export const markers = {
  'yellow-warning': square(24, [
    ['sun', triangle],
    ['ink', 'M12 9v4.2M12 16.7v.05', 2.2],
  ]),
  'red-alert': square(24, [
    ['rose', octagon],
    ['white', 'M12 7v5.5M12 16.6v.05', 2.2],
  ]),
  'green-check': square(24, [
    ['leaf-deep', disc(12, 12, 10)],
    ['white', 'M7.5 12.4l3.2 3.2 6-6.8', 2.2],
  ]),
  bluetooth: square(24, [
    ['water-deep', disc(12, 12, 10)],
    ['white', 'M8.5 8.7l7 6.6-3.5 3.2v-13l3.5 3.2-7 6.6', 1.6],
  ]),
  /** The house of the Home tab: this is the device that stands there. */
  'active-device': square(24, [
    ['sun', disc(12, 12, 10)],
    ['ink', 'M12 6.2l6 5.2v5.1a1 1 0 0 1-1 1h-3.2v-3.9h-3.6v3.9H7a1 1 0 0 1-1-1v-5.1z'],
  ]),
  /** Its point is the place. */
  'place-pin': square(24, [
    ['ink', 'M12 23c-5-6-8-9.6-8-14a8 8 0 0 1 16 0c0 4.4-3 8-8 14z'],
    ['sun', disc(12, 9, 3)],
  ]),
  'weather-station': square(24, [
    ['white', disc(12, 12, 10)],
    ['water-deep', disc(12, 12, 10), 1.6],
    ['water-deep', 'M12 6.5v11M8 10l4-3.5 4 3.5M9 17.5h6', 1.8],
  ]),
  /** One in somebody's garden. */
  'personal-station': square(24, [
    ['white', disc(12, 12, 10)],
    ['leaf-deep', disc(12, 12, 10), 1.6],
    ['leaf-deep', 'M7 12.2l5-4.6 5 4.6M8.8 11v5.6h6.4V11', 1.8],
  ]),
  'chosen-station': square(24, [
    ['leaf-deep', disc(12, 12, 11)],
    ['white', 'M7.5 12.4l3.2 3.2 6-6.8', 2.2],
  ]),
  'camera-plus-white': square(24, [
    ['white', camera],
    ['ink', 'M12 9v8M8 13h8', 2.2],
  ]),
};
