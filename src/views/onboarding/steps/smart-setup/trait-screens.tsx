/*
 * Asks about one trait of all zones in three kinds of screens: first which types there are, then
 * which zones are of each type, and last what to do about zones without an answer. The answers
 * live in the shared setup, read with `useSetup` and changed through `updateSetup`. Moving between
 * the screens is left to `askForTypes`, `askForZones` and `goOnAfter`, so no screen knows its
 * successor.
 */
import { HeaderTitle, HelpOn, TextButton, ZoneChoice } from '@/components/core';
import { type TextKey, type t, useT } from '@/locales/core';
import { askForTypes, askForZones, goOnAfter } from '@/data/onboarding/smart-setup/by-type';
import {
  selectedTypes,
  typeOfZone,
  withTypeToggled,
  withZonesOfType,
  zonesOf,
  zonesWithout,
} from '@/data/onboarding/smart-setup/answers';
import { traitOrder, traits, typesOf } from '@/data/onboarding/smart-setup/traits';
import { LeftOverZonesScreen } from '../../left-over-zones';
import type { PictureName } from '@/components/art/pictures';
import { PictureSelection } from '@/components/sprinkler-timer/zones/smart-attributes/picture-choice';
import { StepScreen } from '../../step-screen';
import { TypeFigures } from './type-figures';
import type { ZoneTrait } from '@/schema/onboarding';
import { traitTexts } from './trait-texts';
import { updateSetup } from '@/data/onboarding/smart-setup/step';
import { useSetup } from './use-setup';

interface TraitProps {
  readonly trait: ZoneTrait;
}

/**
 * The name is put together from the prefix of the trait and the type: `sunlight` has the prefix
 * `sun`, so its pictures are called `sun-` and the type. The cast hides a wrong name from the
 * compiler, so a new type needs a picture of that name.
 */
const pictureOf = (trait: ZoneTrait, type: string) => `${traitTexts[trait].picture}-${type}` as PictureName;

export function TraitTitle({ trait }: TraitProps) {
  const t = useT();
  // Counts from one: the first trait in `traitOrder` has index 0 and is shown as 1 of its length.
  const place = t('onboarding.smart-setup.question-count', traitOrder.indexOf(trait) + 1, traitOrder.length);
  return <HeaderTitle note={place}>{t(traitTexts[trait].title)}</HeaderTitle>;
}

/** Without an answer people can go on as well, but it doesn't look like one. */
const wayOn = (text: typeof t, isAnswered: boolean) =>
  isAnswered ? { label: text('next') } : { label: text('skip'), isQuiet: true };

/** All types that are in the garden. Next people say which zones are of which. */
export function TraitTypesScreen({ trait }: TraitProps) {
  const t = useT();
  // The key is built from the trait and cast, so a new trait needs its text under just this name.
  const question = t(
    `onboarding.smart-setup.jnv.${trait}-type.instruct-select-all-${trait}-types` as TextKey,
  );
  const { types } = traits[trait];
  // The types are the keys of the record, whose values are their figures. None selected turns next
  // into a quiet skip.
  const selected = Object.keys(selectedTypes(useSetup(), trait));
  return (
    <StepScreen
      question={question}
      why={t('onboarding.smart-setup.jnv.select-all')}
      next={{ ...wayOn(t, selected.length > 0), onPress: () => askForZones(trait) }}
    >
      <PictureSelection
        accessibilityLabel={question}
        selected={selected}
        onToggle={type => updateSetup(setup => withTypeToggled(setup, trait, type))}
        choices={typesOf(trait).flatMap(type => {
          // A type that has an order but no description is left out rather than shown without a
          // name.
          const { [type]: shown } = types;
          return shown === undefined
            ? []
            : [{ value: type, name: t(shown.name), hint: t(shown.detail), picture: pictureOf(trait, type) }];
        })}
      />
      <HelpOn topic={traitTexts[trait].help} />
    </StepScreen>
  );
}

/** The zones of one type. */
export function TraitZonesScreen({ trait, type }: TraitProps & { readonly type: string }) {
  const t = useT();
  const setup = useSetup();
  const { types } = traits[trait];
  // Undefined for a zone that has no answer yet, which also covers a setup without any zones
  // stored.
  const typeOf = ({ station }: { readonly station: number }) => typeOfZone(setup.zones?.[station], trait);
  // True only for a zone that already has a different type. When asking about clay, a zone with no
  // answer and one of clay both give false, and one of sand gives true.
  const isOther = (zone: { readonly station: number }) => ![undefined, type].includes(typeOf(zone));
  const { [type]: asked } = types;
  // Derived from the setup on each render, so the ticks have no state of their own that could
  // disagree with it.
  const chosen = zonesOf(setup).filter(zone => typeOf(zone) === type);
  return (
    <StepScreen
      picture={pictureOf(trait, type)}
      question={t(`onboarding.smart-setup.jnv.${trait}-type.${type}` as TextKey)}
      why={asked && t(asked.detail)}
      next={{ ...wayOn(t, chosen.length > 0), onPress: () => askForZones(trait, type) }}
    >
      <ZoneChoice
        zones={zonesOf(setup)}
        chosen={chosen.map(({ station }) => station)}
        onChange={stations => updateSetup(now => withZonesOfType(now, trait, type, stations))}
        isApart={isOther}
        note={zone => {
          // Names the other type beside zones that have one, so people see what they would change.
          // An unknown type finds no entry and gets no note.
          const other = isOther(zone) ? types[typeOf(zone) ?? ''] : undefined;
          return other && t(other.name);
        }}
      />
      <TypeFigures trait={trait} type={type} />
    </StepScreen>
  );
}

/** The zones of which people have not told it. */
export function TraitMissingScreen({ trait }: TraitProps) {
  // The zones come from the setup as it is now, so those answered meanwhile are no longer listed.
  const t = useT();
  return (
    <LeftOverZonesScreen
      zones={zonesWithout(useSetup(), trait)}
      question={t(`onboarding.smart-setup.jnv.missing-${trait}-type-description`)}
      why={t('onboarding.smart-setup.jnv.some-zones-are-missing-info')}
      next={{
        label: t('onboarding.smart-setup.jnv.choose-again'),
        logId: 'choose-again',
        // Starts the trait over at its types, whereas the other button leaves the zones unanswered
        // and goes on.
        onPress: () => askForTypes(trait),
      }}
      others={
        <TextButton logId="go-on-without" onPress={() => goOnAfter(trait)}>
          {t('onboarding.smart-setup.jnv.go-on-without')}
        </TextButton>
      }
    />
  );
}
