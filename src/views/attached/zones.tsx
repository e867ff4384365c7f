/*
 * Lets people choose the zones of one pump, sensor or meter, and gives the header that tells which
 * one it is. The choice is not held here: it is read from the device by kind and index, and each
 * change goes straight into the flow through withStations. Beside the zones stand the names of
 * others of the same kind that they belong to or that are in the way.
 */
import { type AttachedFlow, goOnFrom } from '@/data/attached/flow';
import {
  type AttachedKind,
  idsOf,
  placesFor,
  sensorsInTheWay,
  stationsOf,
  withStations,
} from '@/data/attached/kinds';
import { HeaderTitle, ZoneChoice } from '@/components/core';
import type { AttachedParams } from '@/schema/routes';
import { StepScreen } from '../onboarding/step-screen';
import type { Zone } from '@/schema/device';
import { kindTexts } from './texts';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ZonesScreenProps extends AttachedParams {
  readonly flow: AttachedFlow;
  readonly kind: AttachedKind;
}

/** Says which of the pumps, sensors or meters is meant. */
export function AttachedTitle({ flow, kind, index }: ZonesScreenProps) {
  const t = useT();
  // For the count in the header, such as the second of three: index 1 with 3 places.
  const places = useTracked(() => placesFor(flow.device() ?? {}, kind));
  return <HeaderTitle note={t('attached.count', index + 1, places)}>{t(kindTexts[kind].all)}</HeaderTitle>;
}

/** Which zones one pump, sensor or meter is for. */
export function AttachedZonesScreen({ flow, kind, ...place }: ZonesScreenProps) {
  const t = useT();
  const { index } = place;
  const { zones: question, one, picture } = kindTexts[kind];
  const device = useTracked(flow.device);
  const { zones = [] } = device ?? {};
  const chosen = stationsOf(device ?? {}, kind, index);
  // Makes a lookup from a row to the names of what find returns for its zone. Ids 2 and 0 are
  // sorted to 0 and 2 and named with the numbers 1 and 3. An unknown station or an empty result
  // gives undefined, not an empty text.
  const named = (find: (zone: Zone) => readonly number[]) => (row: Pick<Zone, 'station'>) => {
    const zone = zones.find(({ station }) => station === row.station);
    const ids = zone === undefined ? [] : find(zone);
    const names = ids.toSorted((first, second) => first - second).map(id => t(one, id + 1));
    return names.length === 0 ? undefined : names.join(', ');
  };
  return (
    <StepScreen
      focus={flow.focus}
      picture={picture}
      question={t(question, index + 1)}
      next={{
        label: t(place.back === undefined ? 'next' : 'done'),
        disabled: kind === 'flow-meter' && chosen.length === 0,
        // Here place holds what is left of the props without flow and kind: the index and, if
        // given, where to go back to.
        onPress: () => goOnFrom(flow, kind, place),
      }}
    >
      <ZoneChoice
        zones={zones}
        chosen={chosen}
        onChange={stations => flow.change(now => withStations(now, kind, index, stations))}
        takenBy={named(zone => sensorsInTheWay(zone, kind, index))}
        note={named(zone => idsOf(zone, kind).filter(id => id !== index))}
      />
    </StepScreen>
  );
}
