import type { ForYouCard } from '@/schema/records';

interface ForYouScreenProps {
  readonly cards: readonly ForYouCard[];
  readonly hasShop: boolean;
}

/** Tips and offers for the device's owner, or the shelves of the shop. */
export function ForYouScreen(_props: ForYouScreenProps) {
  return null;
}
