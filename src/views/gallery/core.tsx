import { Amounts, Fields, Switches } from './controls';
import { Buttons } from './buttons';
import { Colors } from './colors';
import { Dialogs } from './dialogs';
import { Frames } from './frames';
import { Icons } from './icons';
import { KeyboardAwareScrollView } from '@/components/core';
import { Lists, Rows } from './rows';
import { Pictures } from './pictures';
import { Texts } from './texts';

/** Every widget in each of its states, for those who build the app. */
export const GalleryScreen = () => (
  <KeyboardAwareScrollView role="main" style="app-background" contentContainerStyle="view-container">
    <Texts />
    <Buttons />
    <Dialogs />
    <Rows />
    <Lists />
    <Switches />
    <Amounts />
    <Fields />
    <Frames />
    <Icons />
    <Pictures />
    <Colors />
  </KeyboardAwareScrollView>
);
