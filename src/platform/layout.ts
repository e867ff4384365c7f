import { mirroredLanguages } from './mirrored-languages';

const [language = ''] = (globalThis.navigator?.language ?? '').split('-');

/** Whether people read from the right, so that the whole layout is mirrored. */
export const isMirrored = mirroredLanguages.includes(language);

/** Phones align texts as their own language reads and turn left and right with it; browsers look at each text. */
export const aligned = {
  usual: isMirrored ? 'right' : 'auto',
  left: isMirrored ? 'right' : 'left',
  right: isMirrored ? 'left' : 'right',
} as const;

/** What a view needs while something else lies over it: neither keys nor a screen reader get there. */
export const covered = (isCovered: boolean): object => ({ inert: isCovered });

/** What the outermost view needs to be mirrored; phones do it by themselves. */
export const outermost: object = isMirrored ? { dir: 'rtl' } : {};
if (isMirrored) document.documentElement.dir = 'rtl';
