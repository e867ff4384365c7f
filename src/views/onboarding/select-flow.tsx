import { HelpOn, Pressable, Text, View } from '@/components/core';
import { type ShareOfRow, useShareOfRow } from '@/components/share-of-row';
import { type TextKey, useT } from '@/locales/core';
import { isPro, useRead } from '@/db/core';
import type { Flow } from '@/schema/onboarding';
import { FlowImage } from './flow-image';
import { StepScreen } from './step-screen';
import { endPass } from '@/data/onboarding/pass';
import { setupFlow } from '@/data/onboarding/setup-flow';

interface Kind {
  readonly flow: Flow;
  readonly name: TextKey;
  /** As it stands on the label. */
  readonly code: string;
  /** Only shown where this holds. */
  readonly only?: 'jnv' | 'pdg';
}

const kinds = {
  rk42: { flow: 'onboarding/rk42-flow', name: 'device.name.rk42', code: 'RK42' },
  rk40: { flow: 'onboarding/rk40-flow', name: 'device.name.rk40', code: 'RK40' },
  rk41: { flow: 'onboarding/rk41-flow', name: 'device.name.rk41', code: 'RK41' },
  'dp41+tl1': { flow: 'onboarding/dp41-tl1-flow', name: 'device.name.dp41+tl1', code: 'DP41 + TL1' },
  dp41: { flow: 'onboarding/dp41-flow', name: 'device.name.dp41', code: 'DP41' },
  dp41g2: { flow: 'onboarding/dp41g2-flow', name: 'device.name.dp41g2', code: 'DP41 G2' },
  tl1: { flow: 'onboarding/tl1-flow', name: 'device.name.tl1', code: 'TL1' },
  sensors: { flow: 'onboarding/flood-sensor-flow', name: 'device.name.flood-sensors', code: 'WD1' },
  dp5x: { flow: 'onboarding/dp5x-flow', name: 'device.name.dp5x', code: 'DP51 – DP54' },
  jnv: { flow: 'onboarding/jnv-flow', name: 'device.name.jnv', code: 'JNV', only: 'jnv' },
  pdg: { flow: 'onboarding/pdg-flow', name: 'device.name.pdg', code: 'PDG', only: 'pdg' },
} as const satisfies Readonly<Record<string, Kind>>;

/** What each edition's people set up most comes first. */
const orders = {
  retail: ['rk42', 'rk40', 'rk41', 'dp41+tl1', 'dp41', 'dp41g2', 'tl1', 'sensors', 'dp5x', 'jnv', 'pdg'],
  pro: ['rk41', 'jnv', 'pdg', 'rk42', 'rk40', 'dp41+tl1', 'dp41', 'dp41g2', 'tl1', 'sensors', 'dp5x'],
} as const satisfies Readonly<Record<string, readonly (keyof typeof kinds)[]>>;

function DeviceButton({ flow, name, code, share }: Kind & { readonly share: ShareOfRow }) {
  const t = useT();
  return (
    <Pressable
      logId={`set-up-${code}`}
      onPress={() => void setupFlow(flow)}
      style={['align-center', 'r-16', 'pv-10', { width: share, gap: 4 }]}
    >
      <FlowImage flow={flow} size={80} />
      <Text style={['semibold', 'text-center']}>{t(name)}</Text>
      <Text style={['fs-13', 'text-muted', 'text-center']}>{code}</Text>
    </Pressable>
  );
}

/** All kinds of devices, by their pictures. A press begins to set one up. */
export function SelectFlowScreen() {
  const t = useT();
  const offersJnv = useRead('config.env') === 'dev' || isPro();
  const offersPdg = useRead('config.pdg-enabled?') === true;
  const offers = { jnv: offersJnv, pdg: offersPdg };
  const shown: readonly Kind[] = orders[isPro() ? 'pro' : 'retail'].map(kind => kinds[kind]);
  const offered = shown.filter(({ only }) => only === undefined || offers[only]);
  const share = useShareOfRow(offered.map(({ name }) => t(name)));
  return (
    <StepScreen
      question={t('onboarding.select-product')}
      why={t('onboarding.code-on-label')}
      beforeRemove={endPass}
    >
      <View style={['row', 'wrap', { alignItems: 'flex-start' }]}>
        {offered.map(kind => (
          <DeviceButton key={kind.flow} {...kind} share={share} />
        ))}
      </View>
      <HelpOn topic="which-device" />
    </StepScreen>
  );
}
