import { Amounts, Switches } from './controls';
import { RunTimes, WateringDials } from './dials';
import { Buttons } from './buttons';
import { Circles } from './circles';
import { Colors } from './colors';
import { Dialogs } from './dialogs';
import { Devices, Pages, Signs } from './signs';
import { Forms, Numbers, Pickers } from './forms';
import { Drawers, Frames } from './frames';
import { Gauges } from './gauges';
import { Icons } from './icons';
import { KeyboardAwareScrollView, Screen } from '@/components/core';
import { Cards, Lists, Rows } from './rows';
import { Pictures } from './pictures';
import { Texts } from './texts';

/** Every widget in each of its states, for those who build the app. */
export const GalleryScreen = () => (
  <Screen>
    <KeyboardAwareScrollView contentContainerStyle="view-container">
      <Texts />
      <Buttons />
      <Dialogs />
      <Cards />
      <Rows />
      <Lists />
      <Switches />
      <Amounts />
      <Forms />
      <Numbers />
      <Pickers />
      <Devices />
      <Signs />
      <Pages />
      <Circles />
      <RunTimes />
      <WateringDials />
      <Gauges />
      <Frames />
      <Drawers />
      <Icons />
      <Pictures />
      <Colors />
    </KeyboardAwareScrollView>
  </Screen>
);
