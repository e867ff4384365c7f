/*
 * Leads people through the work by hand that comes before the search for a device. Each screen
 * knows only its successor, so the order lies in the `onNext` callbacks, and the last of each
 * chain hands over to the set-up runner. The question about a SIM card also decides which flow is
 * stored.
 */
import { OutlineButton, View } from '@/components/core';
import { PagePicture } from '@/components/page/page-picture';
import type { PictureName } from '@/components/art/pictures';
import { StepScreen } from './step-screen';
import type { TextKey } from '@/locales/core';
import { navigate } from '@/lib/navigation';
import { nextStep } from '@/data/onboarding/runner';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

/**
 * All that differs between the plain instruction screens; layout and button are the same for each.
 */
interface InstructionProps {
  readonly picture: PictureName;
  readonly text: TextKey;
  readonly onNext: () => void;
}

/** One thing to do at the device before the app looks for it. */
function Instruction({ picture, text, onNext }: InstructionProps) {
  const t = useT();
  return (
    <StepScreen question={t(text)} next={{ label: t('next'), onPress: onNext }}>
      <PagePicture name={picture} size={220} />
    </StepScreen>
  );
}

/**
 * The common end of the chains: tells the runner that the `preinstruction` step is done, and the
 * runner decides what follows.
 */
const lookForDevice = () => void nextStep('preinstruction');

/**
 * First of four: SIM card, accessories, solenoid, batteries. To add or move a screen, change the
 * route in the `onNext` of the one before it.
 */
export const PdgSetupCellularScreen = () => (
  <Instruction
    picture="sim-card"
    text="onboarding.preinstruction.pdg.insert-cellular"
    onNext={() => navigate('onboarding.preinstruction.pdg.setup-accessories')}
  />
);

export const PdgSetupAccessoriesScreen = () => (
  <Instruction
    picture="module"
    text="onboarding.preinstruction.pdg.plug-in-accessories"
    onNext={() => navigate('onboarding.preinstruction.pdg.setup-solenoid')}
  />
);

export const PdgSetupSolenoidScreen = () => (
  <Instruction
    picture="wire-strip"
    text="onboarding.preinstruction.pdg.wire-solenoid"
    onNext={() => navigate('onboarding.preinstruction.pdg.setup-batteries')}
  />
);

/**
 * Last of its chain, so it calls the runner where the three before it navigate to a named screen.
 */
export const PdgSetupBatteriesScreen = () => (
  <Instruction
    picture="monitoring-system"
    text="onboarding.preinstruction.pdg.install-batteries"
    onNext={lookForDevice}
  />
);

/** A controller with a SIM card is connected by it; for all others people choose once it is found. */
export function JnvUsingCellularScreen() {
  const t = useT();
  // Returns a press handler for one answer, which is why the buttons call it while rendering:
  // `choose(true)` changes nothing until it is pressed.
  const choose = (usesCellular: boolean) => () => {
    // Stored before either way on, since neither call below carries the answer. Coming back and
    // choosing again overwrites it.
    write('onboarding.flow', usesCellular ? 'onboarding/jnv-cellular-flow' : 'onboarding/jnv-flow');
    if (usesCellular) navigate('onboarding.preinstruction.jnv.setup-cellular');
    else lookForDevice();
  };
  // There is no `next` here: both answers stand side by side with the same look, and one has to be
  // chosen to go on.
  return (
    <StepScreen
      question={t('onboarding.preinstruction.jnv.using-cellular?')}
      why={t('onboarding.preinstruction.jnv.why-cellular')}
      others={
        <View style={['row', { gap: 12 }]}>
          <OutlineButton logId="no" containerStyle="flex-1" onPress={choose(false)}>
            {t('no')}
          </OutlineButton>
          <OutlineButton logId="yes" containerStyle="flex-1" onPress={choose(true)}>
            {t('yes')}
          </OutlineButton>
        </View>
      }
    >
      <PagePicture name="sim-card" size={220} />
    </StepScreen>
  );
}

/**
 * Reached only after a yes, when the cellular flow is already stored, so it can go to the search
 * directly.
 */
export const JnvSetupCellularScreen = () => (
  <Instruction
    picture="controller"
    text="onboarding.preinstruction.jnv.insert-cellular"
    onNext={lookForDevice}
  />
);
