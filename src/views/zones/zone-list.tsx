/*
 * Shows a timer's zones in a grid of two columns, either for looking at or for choosing. ZoneList
 * passes the saved zones alone. ZoneChoice reads the list being edited from the form, adds the
 * stations that aren't chosen, and marks the chosen ones. Adding and removing go back through the
 * data functions, and the tracked form then brings the new list.
 */
import type { DeviceRecord, Zone } from '@/schema/device';
import { EmptyList, FlatList, Settable, TextButton, View } from '@/components/core';
import { RemoveZonesModals, showRemoveAllZonesModal, showRemoveSingleZoneModal } from './remove-zones-modals';
import { addZones, getNonActiveZones, removeZones, zonesIn } from '@/data/zones';
import { useCallback, useState } from 'react';
import { NoZones } from './no-zones';
import { ZoneCard } from './zone-card';
import { byStation } from '@/models/sprinkler-timer';
import { columnStyle } from '@/components/page/column';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';
import { zoneName } from '@/data/device';

/**
 * One shared array, so that having no zones is the same reference at every render.
 */
const noZones: readonly Zone[] = [];

interface GridProps {
  readonly device: DeviceRecord;
  readonly zones: readonly Zone[];
  /** Those that people have chosen, while they choose. */
  readonly chosen?: readonly Zone[];
  /**
   * Passed on to each card; ZoneList leaves it out, as nothing is removed there.
   */
  readonly onRemove?: (zone: Zone) => void;
}

/** The zones, two beside each other. */
function Grid({ device, zones, chosen, onRemove }: GridProps) {
  // Saved and chosen are separate: a zone can be chosen in the form without being on the device
  // yet. Without a chosen list isActive is undefined, whereas an empty list makes it false for
  // each card.
  const saved = device.zones ?? noZones;
  // The last one is as wide as the others, also without a neighbour.
  const places = zones.length % 2 === 0 ? zones : [...zones, undefined];
  return (
    <FlatList
      data={places}
      numColumns={2}
      keyExtractor={zone => String(zone?.station)}
      initialNumToRender={5}
      maxToRenderPerBatch={2}
      windowSize={7}
      style="flex-1"
      contentContainerStyle={[columnStyle, 'p-16', { gap: 12 }]}
      columnWrapperStyle={{ gap: 12 }}
      renderItem={({ item }) =>
        item === undefined ? (
          <View style="flex-1" />
        ) : (
          <ZoneCard
            device={device}
            zone={item}
            isSaved={saved.some(({ station }) => station === item.station)}
            isActive={chosen?.some(({ station }) => station === item.station)}
            onRemove={onRemove}
          />
        )
      }
    />
  );
}

/** Where people choose which stations of their timer they use. */
export function ZoneChoice({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const list = useRead('forms.zone-list.data');
  // Stays set after the dialog closes; the next request to remove a zone replaces it.
  const [zoneToDelete, setZoneToDelete] = useState<Zone>();
  // A form without a list counts as nothing chosen, so all the stations then come from
  // getNonActiveZones.
  const chosen = list === undefined ? noZones : zonesIn(list);
  const missing = getNonActiveZones(device, chosen);
  // With 1 and 3 chosen and 2 missing, the grid gets 1, 2, 3, so a card keeps its place when it is
  // chosen or removed.
  const zones = [...chosen, ...missing].toSorted(byStation);

  // The zone is stored before the dialog opens, as its text and its confirmation both read
  // zoneToDelete. An empty dependency list keeps the function the same for all renders.
  const askToRemove = useCallback((zone: Zone) => {
    setZoneToDelete(zone);
    showRemoveSingleZoneModal();
  }, []);
  return (
    <>
      <View style={[columnStyle, 'row', 'wrap', 'justify-between', 'ph-10', 'pt-4']}>
        <TextButton disabled={missing.length === 0} onPress={() => addZones(missing)}>
          {t('add-all')}
        </TextButton>
        <TextButton disabled={chosen.length === 0} onPress={showRemoveAllZonesModal}>
          {t('remove-all')}
        </TextButton>
      </View>
      {zones.length > 0 ? (
        <Grid device={device} zones={zones} chosen={chosen} onRemove={askToRemove} />
      ) : (
        <EmptyList title={t('zones.number-unknown')} text={t('zones.number-unknown.message')} />
      )}
      <RemoveZonesModals
        name={zoneToDelete === undefined ? '' : zoneName(device, zoneToDelete)}
        onRemoveOne={() => zoneToDelete && removeZones([zoneToDelete])}
        onRemoveAll={() => removeZones(chosen)}
      />
    </>
  );
}

/** The garden, zone by zone. */
export function ZoneList({ device }: { readonly device: DeviceRecord }) {
  // Sorting uses toSorted, which returns a new array and leaves the one in the device record as it
  // is.
  const { zones = noZones } = device;
  return zones.length === 0 ? (
    <Settable device={device}>
      <NoZones deviceId={device.id} />
    </Settable>
  ) : (
    <Grid device={device} zones={zones.toSorted(byStation)} />
  );
}
