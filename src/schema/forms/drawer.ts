/** The drawer with the support chat. */
export interface DrawerForm {
  readonly 'open?'?: boolean;
}
