/*
 * Picks a fixed list of cards by the model string and hands it back. The links in the cards start
 * with the address that the caller passes in, so they lead to the server that it names.
 */
import type { ForYouCard } from '@/schema/records';

/** What the maker has to say to the owner of a device, by the device's kind. */
export function cardsFor(model: string, url: string): readonly ForYouCard[] {
  // The page name has to match a "/for-you/" address among the page routes: 'early-watering'
  // becomes url + '/for-you/early-watering', which is served there.
  const link = (text: string, page: string) => ({ cta_text: text, link_url: `${url}/for-you/${page}` });
  const tips: readonly ForYouCard[] = [
    {
      card_title: 'Water before the sun is up',
      card_description: 'Between four and seven in the morning the least water is lost to wind and heat.',
      card_type: 'tip',
      card_cta: link('Read more', 'early-watering'),
      publish_date: '2024-04-02',
    },
    {
      card_title: 'Is every drop going where it should?',
      card_description: 'Walk through each zone once a month while it waters, and look for tilted heads.',
      card_type: 'tip',
      card_cta: link('How to check a zone', 'check-a-zone'),
      publish_date: '2024-05-14',
    },
  ];
  const floods: readonly ForYouCard[] = [
    {
      card_title: 'Try the alarm once a year',
      card_description: 'Put a wet cloth on the sensor: the app should tell you within a minute.',
      card_type: 'tip',
      card_cta: link('How to test it', 'test-the-alarm'),
      publish_date: '2024-03-11',
    },
  ];
  // The comparison is exact, so 'wd1' in small letters or an empty string gets the watering tips.
  return model === 'WD1' ? floods : tips;
}
