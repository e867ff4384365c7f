interface ForYouHeaderProps {
  /** The name of the first tab, which shows the device. */
  readonly label: string;
  readonly isForYouChosen: boolean;
  readonly hasShop: boolean;
  /** Back to the device. */
  readonly onFirstTab: () => void;
}

/** Two tabs: the device, and what else there is for its owner. */
export function ForYouHeader(_props: ForYouHeaderProps) {
  return null;
}
