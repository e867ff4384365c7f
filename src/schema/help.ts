/** One file of the help pages: it is downloaded again when its version is another one. */
export interface HelpFile {
  readonly id: string;
  readonly version?: string | number;
  readonly url_path: string;
}

/** The help of one kind of device in one language, with all the pages that belong to it. */
export interface HelpIndexEntry extends HelpFile {
  readonly hw_match: string;
  readonly locale: string;
  readonly categories?: Readonly<Record<string, HelpFile>>;
}

/** Leads to a page, or to more of them. */
export interface HelpCategoryRef {
  readonly id: string;
  readonly title: string;
  readonly categories?: readonly HelpCategoryRef[];
}

export interface HelpSection {
  readonly title: string;
  readonly categories?: readonly HelpCategoryRef[];
}

/** The table of contents for one kind of device. */
export interface HelpIndex {
  readonly id: string;
  readonly version?: string | number;
  readonly categories?: readonly HelpSection[];
}

/** One page: a text, or a document at an address. */
export interface HelpItem {
  readonly content_type?: string;
  readonly content?: string;
  readonly url?: string;
  readonly url_path?: string;
}

/** The pages about one thing, to be read one after the other. */
export interface HelpCategory {
  readonly id: string;
  readonly version?: string | number;
  readonly categories?: readonly HelpCategoryRef[];
  readonly items?: readonly HelpItem[];
}
