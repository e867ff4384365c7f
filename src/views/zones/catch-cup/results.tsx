/*
 * Shows the figures reckoned from a zone's catch cups and leads on to the screens around them.
 * Figures turns the zone into two cards, or into an empty list when no cups are noted. Results
 * sets that in a page, and its buttons hand the same device id and station to whichever route they
 * open. Nothing here changes the zone.
 */
import { Button, EmptyList, OutlineButton, Page, Text, View } from '@/components/core';
import { getApplicationRate, getDistributionUniformity } from '@/data/zones';
import { CatchCup } from '@/components/svg';
import type { PartProps } from '../shown-zone';
import type { RouteName } from '@/schema/routes';
import type { Zone } from '@/schema/device';
import { aboutZone } from '../about-zone';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

interface FigureProps {
  readonly label: string;
  readonly value: string;
  /** Says what the figure means. */
  readonly text: string;
}

const Figure = ({ label, value, text }: FigureProps) => (
  <View style={['card', { gap: 4 }]}>
    <Text style={['text-muted', 'semibold']}>{label}</Text>
    <Text style={['fs-30', 'bold', 'tabular']}>{value}</Text>
    <Text style="text-muted">{text}</Text>
  </View>
);

function Figures({ zone }: { readonly zone: Zone }) {
  const t = useT();
  const { catch_cup_volumes: volumes = [] } = zone;
  // A zone without the field counts as one with an empty list, so neither figure is reckoned from
  // no cups at all.
  if (volumes.length === 0) {
    return <EmptyList picture={<CatchCup style={{ height: 110 }} />} title={t('catch-cups.none')} />;
  }
  return (
    <>
      <Text style={['base-text', 'text-center']}>{t('smart-attributes.catch-cup.results')}</Text>
      <Figure
        label={t('catch-cup.application-rate')}
        value={t('units/in-hr:cm-hr', getApplicationRate(zone))}
        text={t('catch-cup.application-rate.meaning')}
      />
      <Figure
        label={t('zone.cups.distribution-uniformrity')}
        value={t('percent-format', getDistributionUniformity(volumes))}
        text={t('zone.cups.distribution-uniformrity.meaning')}
      />
    </>
  );
}

function Results({ device, zone }: PartProps) {
  const t = useT();
  const shown = { device_id: device.id, station: zone.station };
  // The full results need at least one cup; the volumes and another test can be reached without
  // any.
  const hasCups = (zone.catch_cup_volumes ?? []).length > 0;
  // Gives back a handler instead of navigating at once, so the result can go straight to onPress.
  // The type turns away routes that do not begin with zones.smart-attributes.
  const open = (route: RouteName & `zones.smart-attributes${string}`) => () => navigate(route, shown);
  return (
    <Page footer={<Button onPress={open('zones.smart-attributes')}>{t('done')}</Button>}>
      <Figures zone={zone} />
      {hasCups && (
        <OutlineButton onPress={open('zones.smart-attributes.catch-cup.catch-cup-full-results')}>
          {t('smart-attributes.catch-cup.full-results')}
        </OutlineButton>
      )}
      <OutlineButton onPress={open('zones.smart-attributes.catch-cup.catch-cup-volumes')}>
        {t('catch-cup-volumes')}
      </OutlineButton>
      <OutlineButton onPress={open('zones.smart-attributes.catch-cup.catch-cup-test')}>
        {t('retest')}
      </OutlineButton>
    </Page>
  );
}

/** What the cups have shown. */
export const CatchCupResultsScreen = aboutZone(Results);
