import type { StyleRef } from '@/styles/theme';

/** A platform widget's properties, with styles by name and the id that tests and analytics know it by. */
export type Styled<Props, Own extends string = never> = Omit<Props, 'style' | 'testID' | Own> & {
  readonly style?: StyleRef;
  readonly logId?: string;
};
