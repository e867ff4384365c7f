import { Amounts, Fields, Switches } from './controls';
import { Colors } from './colors';
import { Icons } from './icons';
import { KeyboardAwareScrollView } from '@/components/core';
import { Texts } from './texts';

/** Every widget in each of its states, for those who build the app. */
export const GalleryScreen = () => (
  <KeyboardAwareScrollView style="app-background" contentContainerStyle="view-container">
    <Texts />
    <Switches />
    <Amounts />
    <Fields />
    <Icons />
    <Colors />
  </KeyboardAwareScrollView>
);
