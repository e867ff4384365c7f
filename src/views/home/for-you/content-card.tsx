/*
 * Draws one card with a small picture, a title, a text, and, if the card has them, a large image
 * and a link button. Only the sign is chosen here, by the card's type; the words are shown as they
 * come, without translation.
 */
import { Image, OutlineButton, Text, View } from '@/components/core';
import type { ForYouCard } from '@/schema/records';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import { kebabCase } from '@/util/strings';
import { openLink } from '@/lib/open-link';

/**
 * Looked up with the type in kebab case, so keys must be written that way. A type that is not
 * listed gets `card-for-you`.
 */
const signs: Readonly<Record<string, PictureName>> = {
  'customer-service': 'card-customer-service',
  discover: 'card-discover',
  'e-commerce': 'card-e-commerce',
  predict: 'card-predict',
};

/** A tip or an offer, in the words of whoever wrote it. */
export function ContentCard({ card }: { readonly card: ForYouCard }) {
  const { card_title, card_description, card_type = '', image_url, card_cta } = card;
  // A card without `card_cta` leaves both undefined, and then no button is drawn. The address
  // alone decides about the button, not its text.
  const { cta_text, link_url } = card_cta ?? {};
  return (
    <View style={['card', { gap: 12 }]}>
      <View style={['row', 'align-center', { gap: 12 }]}>
        <Picture name={signs[kebabCase(card_type)] ?? 'card-for-you'} size={36} />
        <Text accessibilityRole="header" style={['h2', 'flex-1']}>
          {card_title}
        </Text>
      </View>
      {image_url !== undefined && image_url !== '' && (
        <Image
          source={{ uri: image_url }}
          accessible={false}
          style={['resize-cover', 'r-10', 'bg-track', { width: '100%', aspectRatio: 2 }]}
        />
      )}
      <Text>{card_description}</Text>
      {link_url !== undefined && (
        <OutlineButton logId="for-you-link" onPress={() => void openLink(link_url)}>
          {cta_text}
        </OutlineButton>
      )}
    </View>
  );
}
