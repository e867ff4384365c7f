/*
 * Offers the products that may be set up here and starts the flow of the one pressed. The list is
 * made in two steps: it is ordered by edition, then products tied to a switch that is off are
 * taken out. Leaving the screen by removing it calls `endPass`.
 */
import { HelpOn, Pressable, Text, View } from '@/components/core';
import { type Product, products } from '@/models/onboarding';
import { type ShareOfRow, useShareOfRow } from '@/components/share-of-row';
import { isPro, useRead } from '@/db/core';
import { FlowImage } from './flow-image';
import { StepScreen } from './step-screen';
import { endPass } from '@/data/onboarding/pass';
import { setupFlow } from '@/data/onboarding/setup-flow';
import { useT } from '@/locales/core';

/**
 * Takes a whole product by spreading, plus the width, which the screen works out once so that all
 * buttons are equally wide.
 */
function DeviceButton({ flow, name, code, share }: Product & { readonly share: ShareOfRow }) {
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
  // Only an explicit `true` counts, so the product stays hidden while the setting is missing.
  const offersPdg = useRead('config.pdg-enabled?') === true;
  const offers = { jnv: offersJnv, pdg: offersPdg };
  // What each edition's people set up most comes first.
  const isFirst = ({ isForPros }: Product) => isPro() && isForPros === true;
  // The two filters are exact opposites, so no product is lost or doubled, and each group keeps
  // its order: for pros, A, B and C with only B marked become B, A, C. A product without `only` is
  // always kept; one with it needs its entry in `offers` to be true.
  const offered = [...products.filter(isFirst), ...products.filter(product => !isFirst(product))].filter(
    ({ only }) => only === undefined || offers[only],
  );
  // Measured from the translated names of the products really offered, so hidden ones with long
  // names don't affect the width.
  const share = useShareOfRow(offered.map(({ name }) => t(name)));
  return (
    <StepScreen
      question={t('onboarding.select-product')}
      why={t('onboarding.code-on-label')}
      beforeRemove={endPass}
    >
      <View style={['row', 'wrap', { alignItems: 'flex-start' }]}>
        {offered.map(product => (
          <DeviceButton key={product.flow} {...product} share={share} />
        ))}
      </View>
      <HelpOn topic="which-device" />
    </StepScreen>
  );
}
