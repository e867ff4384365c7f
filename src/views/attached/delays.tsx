/*
 * Shows a section for each pump with its two delays, or a way to add zones while the pump has
 * none. The device is read from the flow as tracked data and edits go back through `flow.change`,
 * so no row keeps a value of its own. Leaving the screen is handed to `saveOnLeaving`, and the
 * button to `flow.finish`.
 */
import { Row, RunTimeDialog, Section } from '@/components/core';
import { closeModal, showModal, useTracked } from '@/db/core';
import { placesFor, stationsOf, withDelay } from '@/data/attached/kinds';
import type { AttachedFlow } from '@/data/attached/flow';
import { StepScreen } from '../onboarding/step-screen';
import { jnvPumpDefaultSeconds } from '@/models/assumptions';
import { saveOnLeaving } from './save-on-leaving';
import { shortDuration } from '@/data/home/short-duration';
import { useT } from '@/locales/core';

const delays = [
  ['pump_start_delay_sec', 'attached.pump.start-delay', 'attached.pump.start-delay-info'],
  ['pump_interzone_delay_sec', 'attached.pump.zone-delay', 'attached.pump.zone-delay-info'],
] as const;

interface PumpProps {
  readonly flow: AttachedFlow;
  readonly index: number;
}

function PumpDelays({ flow, index }: PumpProps) {
  const t = useT();
  const device = useTracked(flow.device) ?? {};
  const title = t('pump-numbered', index + 1);
  if (stationsOf(device, 'pump', index).length === 0) {
    return (
      <Section title={title}>
        <Row
          logId={`add-zones-${index}`}
          title={t('attached.no-zones')}
          sign="add"
          onPress={() => flow.open('pump', 'zones', { index, back: 'delays' })}
        />
      </Section>
    );
  }
  // Found by its id, which counts from 0 like `index`, not by its place in the list; a pump
  // without a record simply has no delays yet.
  const pump = device.pumps?.find(({ pump_id }) => pump_id === index);
  return (
    <Section title={title}>
      {delays.map(([delay, name, text]) => {
        const seconds = pump?.[delay];
        // A saved 0 and a missing value both read as no delay, but the dialog opens at 0 for the
        // first and at `jnvPumpDefaultSeconds` for the second. Removing a delay passes 0.
        const hasDelay = seconds !== undefined && seconds > 0;
        // The delay's name and the pump's index together keep the dialogs apart, as in
        // `pump_start_delay_sec-0`; `showModal` and the dialog must use the same id.
        const modal = `${delay}-${index}`;
        const set = (next: number) => {
          closeModal();
          flow.change(now => withDelay(now, index, delay, next));
        };
        return (
          <Row
            key={delay}
            logId={modal}
            title={t(name)}
            text={t(text)}
            sign="edit"
            value={hasDelay ? shortDuration({ seconds }) : t('attached.pump.no-delay')}
            onPress={() => showModal(modal)}
            onRemove={hasDelay ? () => set(0) : undefined}
            right={
              <RunTimeDialog
                id={modal}
                title={`${title}: ${t(name)}`}
                units="seconds"
                active="seconds"
                timeFormat="hh-mm-ss"
                runtime={seconds ?? jnvPumpDefaultSeconds}
                onSetRuntime={set}
                onCancel={closeModal}
              />
            }
          />
        );
      })}
    </Section>
  );
}

/** How long water waits for each pump. */
export function PumpDelaysScreen({ flow }: { readonly flow: AttachedFlow }) {
  const t = useT();
  // While there is no device, the places are those of an empty one.
  const places = useTracked(() => placesFor(flow.device() ?? {}, 'pump'));
  return (
    <StepScreen
      focus={flow.focus}
      beforeRemove={saveOnLeaving(flow)}
      question={t('device-details.pump-zone-delay-start')}
      next={{ label: t(flow.isSetUp ? 'next' : 'done'), onPress: () => flow.finish('pump') }}
    >
      {[...Array(places).keys()].map(index => (
        <PumpDelays key={index} flow={flow} index={index} />
      ))}
    </StepScreen>
  );
}
