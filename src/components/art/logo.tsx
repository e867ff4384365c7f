import type { ComponentProps } from 'react';
import { Picture } from './picture';
import { isPro } from '@/db/core';

/** The app's name as its edition writes it, for dark grounds. */
export const Logo = (props: Omit<ComponentProps<typeof Picture>, 'name'>) => (
  <Picture {...props} name={isPro() ? 'tavlo-pro-logo-white' : 'tavlo-logo-white'} />
);
