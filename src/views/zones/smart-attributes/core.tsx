/*
 * Gives the overview of what is known about one zone, with the smart watering switch on top and a
 * row for each attribute below. The zone comes from the route or, failing that, from the active
 * device, and its data from the one form in the store. Nothing is drawn until that form holds the
 * very zone asked for. From it attributesOf derives the rows, and a press opens the route of its
 * row for the same zone.
 */
import { Page, Section, Text, View, ZoneImage } from '@/components/core';
import type { RouteName, ZoneParams } from '@/schema/routes';
import { answersOf, zoneHasShape } from '@/data/landscape';
import { useRead, useTracked } from '@/db/core';
import { AnswerRow } from '@/components/sprinkler-timer/zones/smart-attributes/answer-row';
import type { EditedZone } from '@/schema/forms/smart-attributes';
import { SmartWateringSwitch } from '../smart-watering-switch';
import type { TextKey } from '@/locales/core';
import { ZoneScreen } from '../zone-screen';
import { navigate } from '@/lib/navigation';
import { useAskedZone } from '../shown-zone';
import { useT } from '@/locales/core';

/**
 * Works on the zone as it stands in the form, so the switch and the picture follow changes that
 * are not saved yet.
 */
function SmartWatering({ edited: { 'device-id': id, zone } }: { readonly edited: EditedZone }) {
  const t = useT();
  return (
    <View style={['card', { gap: 12 }]}>
      <SmartWateringSwitch zone={zone}>
        <ZoneImage device={id} zone={zone} style={{ width: 64, height: 64 }} />
      </SmartWateringSwitch>
      <Text style="text-muted">{t('smart-attributes.smart-description')}</Text>
    </View>
  );
}

interface Attribute {
  /**
   * Only routes below zones.smart-attributes fit, so a mistyped path put together in attributesOf
   * fails to compile.
   */
  readonly to: Extract<RouteName, `zones.smart-attributes.${string}`>;
  readonly title: TextKey;
  readonly answer: string | undefined;
  /** What a row says while its question has no answer. */
  readonly missing?: TextKey;
}

/** What there is to tell of the zone, and to see of what follows from it. */
function attributesOf(edited: EditedZone, t: ReturnType<typeof useT>): readonly Attribute[] {
  // An attribute without an answer is undefined here; its row then has only the text under missing
  // to fall back on, if it has one.
  const answers = answersOf(edited);
  const route = 'zones.smart-attributes';
  // Prepared for every zone but put in the list only where zoneHasShape agrees, between the
  // sprinkler type and the sunlight.
  const shape: Attribute = {
    to: `${route}.sprinkler-shape`,
    title: 'smart-attributes.sprinkler-shape',
    answer: answers['sprinkler-shape'],
    missing: 'smart-attributes.sprinkler-shape.none',
  };
  // Decides where the row for the cups leads: to the results when there is an answer, otherwise to
  // the explanation.
  const hasCups = answers['catch-cups'] !== undefined;
  // The order here is the order on the screen. Titles also serve as React keys, so two rows must
  // not share one. The adjustments and the advanced details carry a fixed text, not an answer.
  return [
    { to: `${route}.soil-type`, title: 'soil-type', answer: answers['soil-type'] },
    { to: `${route}.plant-type`, title: 'plant-type', answer: answers['plant-type'] },
    { to: `${route}.sprinkler-type`, title: 'sprinkler-type', answer: answers['sprinkler-type'] },
    ...(zoneHasShape(edited.zone) ? [shape] : []),
    { to: `${route}.sunlight`, title: 'sunlight', answer: answers.sunlight },
    { to: `${route}.rainfall`, title: 'rainfall', answer: answers.rainfall },
    { to: `${route}.slope-type`, title: 'slope', answer: answers['slope-type'] },
    {
      to: `${route}.head-count`,
      title: 'head-count',
      answer: answers['head-count'],
      missing: 'head-count.none',
    },
    {
      to: `${route}.catch-cup.catch-cup-${hasCups ? 'results' : 'explanation'}`,
      title: 'catch-cups',
      answer: answers['catch-cups'],
      missing: 'catch-cups.none',
    },
    {
      to: `${route}.schedule-adjustments`,
      title: 'schedule-adjustments',
      answer: t('schedule-adjustments.detail'),
    },
    {
      to: `${route}.advanced-details`,
      title: 'zone.advanced-details',
      answer: t('zone.advanced-details.detail'),
    },
    { to: `${route}.drought-settings`, title: 'drought-settings', answer: answers['drought-settings'] },
  ];
}

function Attributes({ edited }: { readonly edited: EditedZone }) {
  const t = useT();
  // Worked out inside useTracked, so that what answersOf reads from the store is followed as well,
  // not just the edited zone passed in.
  const attributes = useTracked(() => attributesOf(edited, t));
  // The form names its device with a hyphen and the routes with an underscore, so the parameters
  // are put together anew here.
  const zone = { device_id: edited['device-id'], station: edited.station };
  return (
    <Section>
      {attributes.map(({ to, ...attribute }) => (
        <AnswerRow key={attribute.title} {...attribute} onPress={() => navigate(to, zone)} />
      ))}
    </Section>
  );
}

/** What smart watering knows of a zone. Each line leads to the question behind it. */
export function SmartAttributesScreen(asked: Partial<ZoneParams>) {
  const zone = useAskedZone(asked);
  const edited = useRead('forms.smart-attributes.data');
  // The form holds one zone at a time and may still hold the previous one. If it has station 2
  // while station 3 is asked for, the page stays empty instead of showing the answers of the wrong
  // zone. The device must match too, as stations of two devices can have the same number.
  const isShown =
    edited !== undefined && edited['device-id'] === zone.device_id && edited.station === zone.station;
  return (
    <ZoneScreen {...zone}>
      {isShown && (
        <Page>
          <SmartWatering edited={edited} />
          <Attributes edited={edited} />
        </Page>
      )}
    </ZoneScreen>
  );
}
