import { Amounts, Switches } from './controls';
import { Cards, Lists, Rows } from './rows';
import { Devices, Pages, Signs } from './signs';
import { Drawers, Frames } from './frames';
import { Forms, Numbers, Pickers } from './forms';
import { KeyboardAwareScrollView, Screen } from '@/components/core';
import { RunTimes, WateringDials } from './dials';
import { Buttons } from './buttons';
import { Circles } from './circles';
import { Colors } from './colors';
import { Dialogs } from './dialogs';
import { Gauges } from './gauges';
import { Icons } from './icons';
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
