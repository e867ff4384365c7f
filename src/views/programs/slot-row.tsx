/*
 * Draws one timer slot as a row with its name, descriptions, pills and an on/off switch. What
 * people may do depends on mayControl: with it, a tap selects the slot and the switch works;
 * without it, a tap only opens a filled slot and the switch is disabled. The switch shows the
 * slot's own enabled value, while local state merely blocks it during a change.
 */
import { type ProgramSlot, getProgramName } from '@/data/program';
import { Row, Switch, Text, View } from '@/components/core';
import { isHalfDone, openSlot, selectSlot, switchSlot } from './actions';
import { useRead, useTracked } from '@/db/core';
import { Descriptions } from './components/descriptions';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { UnsavedPill } from './components/unsaved-pill';
import { deviceIsa } from '@/models/device-models';
import { isOnItsWay } from '@/data/program/places';
import { mayControl } from '@/data/device/access';
import { programDescriptors } from './descriptors';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface SlotProps {
  readonly device: DeviceRecord;
  readonly slot: ProgramSlot;
}

/** What else is to be known of a program, each in a word or two. */
function Pills({ device, slot }: SlotProps) {
  const t = useT();
  // The config flag governs only pending_timer_ack. A program that isOnItsWay reports gets the
  // pending pill with or without the flag.
  const showsPending = useRead('config.show-pending?') === true;
  const isUnsaved = useTracked(() => isHalfDone(device, slot));
  const isUndelivered = useTracked(() => isOnItsWay(device, slot.program));
  // The kind is told only for an enabled slot, and only on devices that have basic programs at
  // all; elsewhere there is nothing to tell apart.
  const hasKinds = slot.enabled === true && deviceIsa(device, 'device-feature/basic-programs');
  const kind = slot.is_basic_program === true ? 'programs.basic' : 'programs.advanced';
  const ground = ['pill', 'align-self-start'] as const;
  return (
    <View style={['row', 'wrap', { gap: 6 }]}>
      {isUnsaved && <UnsavedPill />}
      {(isUndelivered || (showsPending && slot.pending_timer_ack === true)) && (
        <Text style={[ground, 'bg-warning-ground', 'text-warning']}>{t('programs.pending')}</Text>
      )}
      {hasKinds && <Text style={[ground, 'bg-track', 'text-text']}>{t(kind)}</Text>}
    </View>
  );
}

/** A slot of the timer: what it waters and when, and whether it does. */
export function SlotRow({ device, slot }: SlotProps) {
  const t = useT();
  const [isSwitching, setSwitching] = useState(false);
  const mayChange = useTracked(() => mayControl(device));
  // Goes by the id alone, so a slot with only an unsaved draft still has the title of an empty
  // one, while its pill can say that something is unsaved.
  const isEmpty = slot.id === undefined;
  const name = isEmpty ? t(mayChange ? 'programs.tap-to-set' : 'attached.not-set-up') : getProgramName(slot);
  const open = () => (mayChange ? selectSlot(device, slot) : openSlot(device, slot));
  // The switch stays disabled until switchSlot has settled, so a second tap can't start an
  // opposite change in between.
  const change = async (enabled: boolean) => {
    setSwitching(true);
    await switchSlot(device, slot, enabled);
    setSwitching(false);
  };
  return (
    <Row
      logId="program-slot"
      left={<ProgramCircle program={slot.program} />}
      title={name}
      text={
        <>
          {!isEmpty && <Descriptions lines={programDescriptors(device, slot)} />}
          <Pills device={device} slot={slot} />
        </>
      }
      sign="none"
      onPress={isEmpty && !mayChange ? undefined : open}
      right={
        <Switch
          logId="program-enabled"
          accessibilityLabel={getProgramName(slot)}
          value={slot.enabled === true}
          disabled={isSwitching || !mayChange}
          onValueChange={enabled => void change(enabled)}
        />
      }
    />
  );
}
