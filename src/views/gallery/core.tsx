import { Amounts, Fields, Switches } from './controls';
import { Colors } from './colors';
import { Frames } from './frames';
import { Icons } from './icons';
import { KeyboardAwareScrollView } from '@/components/core';
import { Texts } from './texts';

/** Every widget in each of its states, for those who build the app. */
export const GalleryScreen = () => (
  <KeyboardAwareScrollView role="main" style="app-background" contentContainerStyle="view-container">
    <Texts />
    <Switches />
    <Amounts />
    <Fields />
    <Frames />
    <Icons />
    <Colors />
  </KeyboardAwareScrollView>
);
