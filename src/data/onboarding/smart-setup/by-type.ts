import { navigate, push } from '@/lib/navigation';
import { nextType, zonesWithout } from './answers';
import { saveAnswers, setupNow } from './step';
import type { ZoneTrait } from '@/schema/onboarding';
import { traitOrder } from './traits';

type TypesRoute = {
  [Trait in ZoneTrait]: `onboarding.smart-setup.jnv.${Trait}-type.select-${Trait}-types`;
}[ZoneTrait];

/** Asks which types there are. */
export const askForTypes = (trait: ZoneTrait): void =>
  navigate(`onboarding.smart-setup.jnv.${trait}-type.select-${trait}-types` as TypesRoute);

/** On to the next question about all zones, or to what comes after the last one. */
export function goOnAfter(trait: ZoneTrait): void {
  saveAnswers();
  const next = traitOrder[traitOrder.indexOf(trait) + 1];
  if (next === undefined) navigate('onboarding.smart-setup.watering-restrictions');
  else askForTypes(next);
}

/** Asks which zones are of the next selected type. After the last one people read which zones have none. */
export function askForZones(trait: ZoneTrait, after?: string): void {
  const type = nextType(setupNow(), trait, after);
  if (type !== undefined) push(`onboarding.smart-setup.jnv.${trait}-type.select-zones`, { type });
  else if (zonesWithout(setupNow(), trait).length === 0) goOnAfter(trait);
  else navigate(`onboarding.smart-setup.jnv.${trait}-type.missing-zones`);
}
