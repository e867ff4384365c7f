import type { Documents } from '../documents';

export const documents: Documents | undefined = undefined;
