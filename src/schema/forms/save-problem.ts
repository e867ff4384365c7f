/** Why something could not be saved, and what becomes of it. */
export type SaveProblem =
  /** The cloud could not be reached; the phone keeps the change. */
  | { readonly kind: 'kept' }
  /** The cloud could not be reached, and nothing keeps the change: it is lost without another try. */
  | { readonly kind: 'dropped' }
  /** It waits on the phone for so long that people may have forgotten it. */
  | { readonly kind: 'old'; readonly at: number; readonly name?: string }
  /** The cloud doesn't take it like this. */
  | {
      readonly kind: 'refused';
      readonly fields: readonly string[];
      readonly isForbidden?: boolean;
      /** Of what, where people may be elsewhere by now. */
      readonly name?: string;
    }
  /** Somebody has put something else in its place. */
  | { readonly kind: 'taken'; readonly by: string; readonly name?: string }
  /** Somebody has removed what was to be changed. */
  | { readonly kind: 'gone' };
