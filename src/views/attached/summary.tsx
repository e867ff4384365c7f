/*
 * Lists each place the device has for one kind of attachment, with a row that tells its zones or
 * offers to add them. The facts for a row come from the device record, and undefined stands for a
 * place not yet described, which decides its text, its sign and whether it can be removed.
 * Pressing a row leads to the model of a meter or to the zones of the other kinds. Removing is for
 * meters alone and goes through a dialog that all rows share.
 */
import { type AttachedKind, placesFor, stationsOf, withoutMeter, zonesWithout } from '@/data/attached/kinds';
import type { DeviceRecord, FlowSensor } from '@/schema/device';
import { Dialog, Row, Section, Text } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import type { AttachedFlow } from '@/data/attached/flow';
import { StepScreen } from '../onboarding/step-screen';
import { kindTexts } from './texts';
import { numListToStringRange } from '@/util/strings';
import { saveOnLeaving } from './save-on-leaving';
import { useState } from 'react';
import { useT } from '@/locales/core';

const removeModal = 'delete-flow-meter';

interface SummaryProps {
  readonly flow: AttachedFlow;
  readonly kind: AttachedKind;
}

/** Brand and model of the meter, or else the figures that people have entered. */
function useMeterName() {
  const t = useT();
  // Missing fields fall back to defaults, so a meter without a model is told by its figures, with
  // 0 for one that is absent.
  return ({ brand = '', model = '', k_value = 0, offset = 0 }: FlowSensor): string =>
    model === '' ? t('device-details.flow-meter.k-value-offset', k_value, offset) : `${brand} ${model}`;
}

/** What is known of one of them: which zones it is for, and which meter it is. */
function useFacts(device: Partial<DeviceRecord>, kind: AttachedKind) {
  const t = useT();
  const meterName = useMeterName();
  return (index: number): string | undefined => {
    const stations = stationsOf(device, kind, index);
    const range = numListToStringRange(stations);
    // Three cases: no station, one, or several. Stations 1 and 4 take the text for several, with
    // both in the range.
    const zones =
      stations.length === 0
        ? t('attached.no-zones')
        : t(stations.length === 1 ? 'zone-x' : 'attached.zones', range);
    // A pump or rain sensor without zones counts as not described. A meter is described as soon as
    // it is stored, even if its second line says that it has no zones.
    if (kind !== 'flow-meter') return stations.length === 0 ? undefined : zones;
    const meter = device.flow_sensors?.find(({ flow_sensor_id: id }) => id === index);
    return meter && `${meterName(meter)}\n${zones}`;
  };
}

/** All pumps, sensors or meters that the device has room for, each with its zones. */
export function AttachedSummaryScreen({ flow, kind }: SummaryProps) {
  const t = useT();
  // Passed as a function, so that the device is read inside useTracked.
  const device = useTracked(flow.device) ?? {};
  // The index that the dialog asks about. It is set before the dialog opens, as both the title and
  // the removal read it.
  const [removed, setRemoved] = useState(0);
  const factsOf = useFacts(device, kind);
  const { one, summary, empty, picture } = kindTexts[kind];
  const isMeter = kind === 'flow-meter';
  // Room for 3 gives the indexes 0, 1 and 2, shown as 1, 2 and 3.
  const places = [...Array(placesFor(device, kind)).keys()];
  // With no places at all this is true as well, since every holds for an empty list.
  const isEmpty = places.every(index => factsOf(index) === undefined);
  // Zones without a pump are worth telling once some pump has zones; before that the list stays
  // empty and the note is not drawn.
  const without = kind === 'pump' && !isEmpty ? zonesWithout(device, kind) : [];
  const askToRemove = (index: number) => {
    setRemoved(index);
    showModal(removeModal);
  };
  const remove = () => {
    closeModal();
    flow.change(now => withoutMeter(now, removed));
  };
  // Used during set-up alone, where going on without any meter gets its own wording. Outside
  // set-up the button says done.
  const label = isMeter && isEmpty ? 'attached.flow-meter.none' : 'next';
  return (
    <StepScreen
      focus={flow.focus}
      beforeRemove={saveOnLeaving(flow)}
      picture={picture}
      question={t(summary)}
      why={t('attached.press-to-change')}
      next={{ label: t(flow.isSetUp ? label : 'done'), onPress: () => flow.finish(kind) }}
    >
      <Section>
        {places.map(index => {
          const facts = factsOf(index);
          return (
            <Row
              key={index}
              logId={`${kind}-${index}`}
              title={t(one, index + 1)}
              text={facts ?? t(empty)}
              sign={facts === undefined ? 'add' : 'edit'}
              onPress={() => flow.open(kind, isMeter ? 'model' : 'zones', { index, back: 'summary' })}
              onRemove={isMeter && facts !== undefined ? () => askToRemove(index) : undefined}
            />
          );
        })}
      </Section>
      {kind === 'pump' && !isEmpty && (
        <Section>
          <Row
            logId="pump-delays"
            title={t('device-details.pump-zone-delay-settings')}
            onPress={() => flow.open('pump', 'delays')}
          />
        </Section>
      )}
      {without.length > 0 && (
        <Text style={['text-muted', 'ph-4']}>
          {t('attached.zones-without-pump', numListToStringRange(without.map(({ station }) => station)))}
        </Text>
      )}
      <Dialog
        id={removeModal}
        title={t('device-details.flow-meter.delete-flow-meter', removed + 1)}
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('delete'), look: 'red', logId: 'delete-meter', onPress: remove },
        ]}
      >
        {t('attached.flow-meter.delete-info')}
      </Dialog>
    </StepScreen>
  );
}
