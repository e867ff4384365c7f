import type { Areas } from '../languages';
import { common } from './common';
import { phone } from './phone';
import { push } from './push';

/** Written by `npm run texts`. */
export const areas: Areas = [() => common, () => push, () => phone];
