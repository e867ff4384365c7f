/** One file of the help pages: it is downloaded again when its version is another one. */
export interface HelpFile {
  readonly id: string;
  readonly version?: string;
  readonly url_path: string;
}

/** The help of one kind of device in one language, with all the pages that belong to it. */
export interface HelpIndexEntry extends HelpFile {
  readonly hw_match: string;
  readonly locale: string;
  readonly categories?: Readonly<Record<string, HelpFile>>;
}
