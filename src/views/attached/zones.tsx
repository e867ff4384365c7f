import { type AttachedFlow, goOnFrom } from '@/data/attached/flow';
import { type AttachedKind, idsOf, sensorsInTheWay, stationsOf, withStations } from '@/data/attached/kinds';
import type { AttachedParams } from '@/schema/routes';
import { StepScreen } from '../onboarding/step-screen';
import type { Zone } from '@/schema/device';
import { ZoneChoice } from '@/components/core';
import { kindTexts } from './texts';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ZonesScreenProps extends AttachedParams {
  readonly flow: AttachedFlow;
  readonly kind: AttachedKind;
}

const numbers = (ids: readonly number[]) =>
  ids
    .map(id => id + 1)
    .toSorted((one, other) => one - other)
    .join(', ');

/** Which zones one pump, sensor or meter is for. */
export function AttachedZonesScreen({ flow, kind, ...place }: ZonesScreenProps) {
  const t = useT();
  const { index } = place;
  const { zones: question, one, picture } = kindTexts[kind];
  const device = useTracked(flow.device);
  const { zones = [] } = device ?? {};
  const chosen = stationsOf(device ?? {}, kind, index);
  const named = (find: (zone: Zone) => readonly number[]) => (row: Pick<Zone, 'station'>) => {
    const zone = zones.find(({ station }) => station === row.station);
    const ids = zone === undefined ? [] : find(zone);
    return ids.length === 0 ? undefined : t(one, numbers(ids));
  };
  return (
    <StepScreen
      focus={flow.focus}
      picture={picture}
      question={t(question, index + 1)}
      next={{
        label: t(place.back === undefined ? 'next' : 'done'),
        disabled: kind === 'flow-meter' && chosen.length === 0,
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
