/*
 * Lines up the text buttons of the app, several of them both enabled and disabled, to compare
 * their looks. The buttons get no handlers, so a press sets off nothing from here. The navigation
 * buttons stand on a strip in the header colour.
 */
import {
  BlueTextButton,
  Button,
  HelpOn,
  NavRightButton,
  OutlineButton,
  RedButton,
  TextButton,
  View,
} from '@/components/core';
import { Section } from './section';

export const Buttons = () => (
  <Section title="Buttons">
    <Button>Water now</Button>
    <OutlineButton>Rain delay</OutlineButton>
    <RedButton>Stop</RedButton>
    <TextButton>Not now</TextButton>
    <BlueTextButton>Forgot your password?</BlueTextButton>
    <Button disabled>Water now</Button>
    <OutlineButton disabled>Rain delay</OutlineButton>
    <RedButton disabled>Stop</RedButton>
    <View style={['row', 'justify-end', 'bg-header', 'r-10', 'ph-10']}>
      <NavRightButton>Save</NavRightButton>
      <NavRightButton arrow>Next</NavRightButton>
      <NavRightButton disabled>Save</NavRightButton>
    </View>
    <HelpOn topic="soil-type" />
  </Section>
);
