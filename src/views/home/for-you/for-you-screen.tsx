/*
 * Lays out the tab beside the device in one of two ways. Without a shop, each card is shown in the
 * order given; with one, only the first card appears, between the help panel and the shelves.
 */
import { HelpPanel, Shelves } from './shop';
import { ContentCard } from './content-card';
import type { ForYouCard } from '@/schema/records';
import { SectionTitle } from '@/components/core';
import { useT } from '@/locales/core';

interface ForYouScreenProps {
  readonly cards: readonly ForYouCard[];
  readonly hasShop: boolean;
}

/**
 * Tells cards apart by their content, so an edited title, date or text makes it a new card to
 * React.
 */
const keyOf = ({ card_title, publish_date, card_description }: ForYouCard) =>
  `${card_title}${publish_date}${card_description}`;

/**
 * The card is undefined when the list is empty, and the shop then goes without it.
 */
function Shop({ card }: { readonly card: ForYouCard | undefined }) {
  const t = useT();
  return (
    <>
      <HelpPanel />
      {card && <ContentCard card={card} />}
      <SectionTitle>{t('for-you.shop-by-category')}</SectionTitle>
      <Shelves />
    </>
  );
}

/** Tips and offers for the device's owner, or the shelves of the shop with the newest of them. */
export const ForYouScreen = ({ cards, hasShop }: ForYouScreenProps) =>
  hasShop ? <Shop card={cards[0]} /> : cards.map(card => <ContentCard key={keyOf(card)} card={card} />);
