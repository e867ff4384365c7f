/*
 * Edits which other programs may water at the same time as the one in the form: one switch for the
 * whole, and one for each other running program. Changes go through changeProgram into
 * 'overlap-watering', which holds a flag and a map from slot letter to yes or no. As the map knows
 * slots and not program ids, a permission applies to whatever program is in that slot.
 */
import { CircleButton, ProgramCircle } from '@/components/svg';
import { Collapsible, Dialog, Row, Section, Switch, SwitchField, Text, View } from '@/components/core';
import type { OverlapWatering as Overlap, SprinklerTimerProgram } from '@/schema/watering';
import { closeModal, showModal, useRead, useTracked } from '@/db/core';
import { getProgramName, ownPrograms } from '@/data/program';
import type { ProgramFacts } from './facts';
import { bySlot } from '@/models/sprinkler-timer-program';
import { changeProgram } from '@/data/program/form';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

const aboutModal = 'about-overlapping-watering';

/**
 * Builds on the program that changeProgram hands in, not on the rendered one. A program without
 * overlap settings starts from an empty object.
 */
const changeOverlap = (change: (overlap: Overlap) => Overlap) =>
  changeProgram(program => ({ ...program, 'overlap-watering': change(program['overlap-watering'] ?? {}) }));

/**
 * Only the flag changes, so the choices for single programs survive switching off and on again.
 */
const allow = (enabled: boolean) => changeOverlap(overlap => ({ ...overlap, enabled }));

/**
 * Both levels are copied, and spreading undefined adds nothing, so the first permission needs no
 * preparation. With { a: true } stored, allowing c gives { a: true, c: true }; refusing a
 * afterwards leaves a: false and doesn't remove the key.
 */
const allowWith = (slot: string, allowed: boolean) =>
  changeOverlap(overlap => ({
    ...overlap,
    programs: { program: { ...overlap.programs?.program, [slot]: allowed } },
  }));

interface OtherProgramProps {
  readonly other: SprinklerTimerProgram;
  readonly allowed: boolean;
}

function OtherProgram({ other, allowed }: OtherProgramProps) {
  const t = useT();
  const [name, slot] = [getProgramName(other), other.program ?? ''];
  return (
    <Row
      left={<ProgramCircle program={slot} size={30} />}
      title={name}
      text={t('program-edit.overlapping-watering.number-zones', (other.run_times ?? []).length)}
      right={
        <Switch accessibilityLabel={name} value={allowed} onValueChange={value => allowWith(slot, value)} />
      }
    />
  );
}

/** Which other programs of a controller may water at the same time as this one. */
export function OverlapWatering({ device, program }: ProgramFacts) {
  const t = useT();
  // The hook stands to the left of && so that it runs on every render. For the same reason the
  // early return has to stay below the tracked read.
  const isOn =
    useRead('config.overlap-enabled?') === true && deviceIsa(device, 'device-feature/overlapping-programs');
  // Only enabled programs in one of the slots a to d count. A missing slot becomes '' and fails
  // the test, as 'e' or 'ab' would.
  const running = useTracked(() => ownPrograms(device.id)).filter(
    ({ enabled, program: slot }) => enabled === true && /^[a-d]$/.test(slot ?? ''),
  );
  if (!isOn) return null;
  const overlap = program['overlap-watering'] ?? {};
  // The edited program gets a row of its own, without a switch, only if its id is among the
  // running ones.
  const isStored = running.some(({ id }) => id === program.id);
  // Compared by slot and not by id: a different program in the same slot as the edited one isn't
  // offered either.
  const others = running.filter(({ program: slot }) => slot !== program.program).toSorted(bySlot);
  return (
    <Section title={t('program-edit.overlapping-watering.title')}>
      <View style={['row', 'align-center', 'pv-10', { gap: 12 }]}>
        <View style="flex-1">
          <SwitchField
            label={t('program-edit.overlapping-watering.allow')}
            value={overlap.enabled}
            onValueChange={allow}
          />
        </View>
        <CircleButton
          size={36}
          icon="information-variant"
          accessibilityLabel={t('icon.information-variant')}
          style={['bg-track', 'text-text']}
          onPress={() => showModal(aboutModal)}
        />
        <Dialog
          id={aboutModal}
          title={t('program-edit.overlapping-watering.about.title')}
          buttons={[{ label: t('got-it'), look: 'main', onPress: closeModal }]}
        >
          {t('program-edit.overlapping-watering.about.message')}
        </Dialog>
      </View>
      <Collapsible collapsed={overlap.enabled !== true} duration={500}>
        <Text style={['text-muted', 'pv-10']}>
          {t('program-edit.overlapping-watering.select', getProgramName(program))}
        </Text>
        {isStored && (
          <Row
            left={<ProgramCircle program={program.program ?? ''} size={30} />}
            title={getProgramName(program)}
          />
        )}
        {others.map(other => (
          <OtherProgram
            key={other.id}
            other={other}
            allowed={overlap.programs?.program?.[other.program ?? ''] === true}
          />
        ))}
      </Collapsible>
    </Section>
  );
}
