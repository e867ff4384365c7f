import { read } from '@/db/core';

/**
 * Whether the app still fetches what home shows. Home is drawn behind the splash meanwhile, as it looks on most days,
 * so that little is left to draw once the data are there.
 */
export const isLaunching = (): boolean => read('common.session.loading') === true;
