/*
 * Maps the onboarding steps that are not about finding, connecting or updating a device: the
 * start, choosing a flow, preparing hardware, naming, placing and finishing. Nearly every screen
 * is rendered without props, so progress is not carried in the route params here. The rows do not
 * fix an order; moving from step to step is left to the screens. Three rows spread noWayBack to
 * leave the left of the header empty.
 */
import { AddressLocationScreen, MapLocationScreen, SetPlaceButton } from '@/views/onboarding/device-location';
import { GettingStartedBackButton, GettingStartedScreen } from '@/views/onboarding/getting-started';
import {
  JnvSetupCellularScreen,
  JnvUsingCellularScreen,
  PdgSetupAccessoriesScreen,
  PdgSetupBatteriesScreen,
  PdgSetupCellularScreen,
  PdgSetupSolenoidScreen,
} from '@/views/onboarding/preinstruction';
import { CongratsScreen } from '@/views/onboarding/congrats';
import { DeviceNameScreen } from '@/views/onboarding/device-name';
import { DeviceSharingScreen } from '@/views/onboarding/device-sharing';
import { FactoryResetRequiredScreen } from '@/views/onboarding/factory-reset-required';
import { SelectFlowScreen } from '@/views/onboarding/select-flow';
import type { SomeRoutes } from '../route';

/** Nothing leads back from here: what lies behind is done. */
const noWayBack = { headerLeft: () => null } as const;

/** A new device, from the box to the first water: the steps that all kinds share. */
export const onboardingRoutes = {
  'onboarding.getting-started': {
    title: 'getting-started',
    // Puts a button of its own on the left of the header, where the noWayBack rows put nothing.
    headerLeft: () => <GettingStartedBackButton />,
    screen: () => <GettingStartedScreen />,
  },
  'onboarding.device-sharing': { title: 'getting-started', screen: () => <DeviceSharingScreen /> },
  'onboarding.core': { title: 'onboarding', screen: () => <SelectFlowScreen /> },
  'onboarding.preinstruction.pdg.setup-cellular': {
    title: 'getting-started',
    screen: () => <PdgSetupCellularScreen />,
  },
  'onboarding.preinstruction.pdg.setup-accessories': {
    title: 'getting-started',
    screen: () => <PdgSetupAccessoriesScreen />,
  },
  'onboarding.preinstruction.pdg.setup-solenoid': {
    title: 'getting-started',
    screen: () => <PdgSetupSolenoidScreen />,
  },
  'onboarding.preinstruction.pdg.setup-batteries': {
    title: 'getting-started',
    screen: () => <PdgSetupBatteriesScreen />,
  },
  'onboarding.preinstruction.jnv.ask-cellular': {
    title: 'getting-started',
    // The route says 'ask-cellular' while the component is JnvUsingCellularScreen. It comes apart
    // from the setup screen below, so the question and the instructions can be opened
    // independently.
    screen: () => <JnvUsingCellularScreen />,
  },
  'onboarding.preinstruction.jnv.setup-cellular': {
    title: 'getting-started',
    screen: () => <JnvSetupCellularScreen />,
  },
  'onboarding.factory-reset-required': {
    ...noWayBack,
    title: 'factory-reset',
    screen: () => <FactoryResetRequiredScreen />,
  },
  'onboarding.device-name.device-name': {
    ...noWayBack,
    title: 'device-name',
    screen: () => <DeviceNameScreen />,
  },
  'onboarding.device-location.address': { title: 'device-location', screen: () => <AddressLocationScreen /> },
  'onboarding.device-location.map': {
    title: 'device-location',
    // The button and the map are rendered separately and neither gets props here, so the place
    // picked on the map has to reach the button through state they share outside this table.
    headerRight: () => <SetPlaceButton />,
    screen: () => <MapLocationScreen />,
  },
  'onboarding.finish.congrats-all-done': {
    ...noWayBack,
    title: 'congratulations!',
    // The only screen in this table that receives route params, so whatever opens it has to supply
    // them.
    screen: params => <CongratsScreen {...params} />,
  },
} satisfies SomeRoutes;
