/*
 * Lists a zone's cup volumes as a grid of drawn cups, and lets people add, open or remove them.
 * Cups reads the list from the zone it is given and changes it through changeZone, so a removal
 * comes back as a new zone. Going on saves the form first, then drops the noted test, asks for
 * fresh landscape data and opens the results. A cup is known by its position in the list alone.
 */
import { Button, OutlineButton, Page, Pressable, Text, View } from '@/components/core';
import { CatchCup, Circle } from '@/components/svg';
import { changeZone, forgetCupTest } from '@/data/zones';
import { savingModal, showWhile } from '@/data/form';
import type { DimensionValue } from 'react-native';
import type { PartProps } from '../shown-zone';
import { aboutZone } from '../about-zone';
import { fetch } from '@/data/fetch';
import { navigate } from '@/lib/navigation';
import { useShareOfRow } from '@/components/share-of-row';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';
import { zoneForm } from '@/data/landscape';

interface CupProps {
  /**
   * Left out for the cup that adds another, which is then drawn at 0.
   */
  readonly ml?: number;
  readonly text: string;
  readonly label: string;
  /** What a press does, where it is not just a look at the cup. */
  readonly sign?: 'add' | 'remove' | undefined;
  readonly width: DimensionValue;
  readonly onPress: () => void;
}

/**
 * Looked up by the sign of a cup; the keys must stay the same as the values that sign allows.
 */
const signs = {
  add: { icon: 'plus', style: ['bg-sun', 'text-ink'] },
  remove: { icon: 'close', style: ['bg-alarm-ground', 'text-alarm'] },
} as const;

const Cup = ({ ml = 0, text, label, sign, width, onPress }: CupProps) => (
  <Pressable
    logId={sign === undefined ? 'cup' : `${sign}-cup`}
    accessibilityLabel={label}
    onPress={onPress}
    style={['bg-card', 'r-16', 'align-center', 'pv-10', 'ph-4', { width, gap: 8 }]}
  >
    <View>
      <CatchCup ml={ml} style={{ height: 96 }} />
      {sign !== undefined && (
        <View style={['absolute-fill', 'center-center']}>
          <Circle size={34} {...signs[sign]} />
        </View>
      )}
    </View>
    <Text style={['semibold', 'text-center']}>{text}</Text>
  </Pressable>
);

function Cups({ device, zone }: PartProps) {
  const t = useT();
  // While editing, a press removes a cup instead of opening it, the cup for adding is hidden and
  // going on is disabled. The edit button stays enabled even after the last cup is removed, or
  // people could not get out of this mode.
  const [isEditing, setEditing] = useState(false);
  const shown = { device_id: device.id, station: zone.station };
  const { catch_cup_volumes: volumes = [] } = zone;
  // The shares leave room for the 12 point gaps: three cups take 91.5% of the row and two take
  // 95%. With full thirds or halves the gaps would push the last cup to the next line.
  const width = useShareOfRow([t('catch-cup.add')]) === '33.3%' ? '30.5%' : '47.5%';
  // Without an index the next screen adds a cup; with one it changes the cup at that position.
  const open = (index?: number) =>
    navigate('zones.smart-attributes.catch-cup.catch-cup-volume-view', { ...shown, index });
  // Goes by position and not by volume, so equal cups are kept apart: removing index 1 from 20,
  // 20, 30 leaves 20, 30.
  const remove = (index: number) =>
    changeZone(shown, { catch_cup_volumes: volumes.filter((_, position) => position !== index) });

  const goOn = async () => {
    // Taken before the wait, so that it stands for the visit in which people pressed the button.
    const visit = visitSignal();
    // An undefined result ends it here: people stay on this screen, and the noted test is not
    // forgotten.
    if ((await showWhile(savingModal, zoneForm.save())) === undefined) return;
    forgetCupTest();
    // The cloud reckons with what the cups have shown.
    void fetch('landscape_descriptions', device.id);
    // Saving takes time. Whoever has left the screen meanwhile is not pulled on to the results.
    if (!visit.aborted) navigate('zones.smart-attributes.catch-cup.catch-cup-results', shown);
  };
  return (
    <Page
      footer={
        <View style={['row', { gap: 10 }]}>
          <OutlineButton
            containerStyle="flex-1"
            disabled={volumes.length === 0 && !isEditing}
            onPress={() => setEditing(!isEditing)}
          >
            {t(isEditing ? 'done' : 'edit')}
          </OutlineButton>
          <Button containerStyle="flex-1" disabled={isEditing} onPress={() => void goOn()}>
            {t('next')}
          </Button>
        </View>
      }
    >
      <Text style={['base-text', 'text-center']}>
        {t(isEditing ? 'catch-cup.remove' : 'catch-cup-volume-selection')}
      </Text>
      <View style={['row', 'wrap', { columnGap: 12, rowGap: 12 }]}>
        {volumes.map((ml, index) => (
          <Cup
            key={`volume-${index}`}
            width={width}
            ml={ml}
            text={t('units/ml', ml)}
            label={t('catch-cup.numbered', index + 1, t('units/ml', ml))}
            sign={isEditing ? 'remove' : undefined}
            onPress={() => (isEditing ? remove(index) : open(index))}
          />
        ))}
        {!isEditing && (
          <Cup
            sign="add"
            width={width}
            text={t('catch-cup.add')}
            label={t('catch-cup.add')}
            onPress={() => open()}
          />
        )}
      </View>
    </Page>
  );
}

/** The cups that stood in the zone, each with what it caught. */
export const CatchCupVolumesScreen = aboutZone(Cups);
