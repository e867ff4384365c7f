import { type ReactNode, createContext, use } from 'react';
import { type Theme, createTheme } from './theme';
import { Platform } from 'react-native';
import { read } from '@/db/core';
import { useTracked } from '@/db/hooks';

const themes = new Map<string, Theme>();

/** The theme for the phone's colour scheme and scales. Each is made once and fills as its styles are used. */
function currentTheme(): Theme {
  const scheme = read('system.color_scheme') === 'dark' ? 'dark' : 'light';
  const dimensions = read('system.dimensions');
  const id = `${scheme}/${dimensions?.scale}/${dimensions?.fontScale}`;
  let theme = themes.get(id);
  if (theme === undefined) {
    const size = dimensions?.['scale-dimension'] ?? Math.round;
    const text = dimensions?.['scale-font'] ?? Math.round;
    // A phone enlarges texts by its font scale on its own, a browser does not.
    const enlarged = Platform.OS === 'web' ? (dimensions?.fontScale ?? 1) : 1;
    theme = createTheme(scheme, { size, text: points => text(points) * enlarged });
    themes.set(id, theme);
  }
  return theme;
}

const ThemeContext = createContext<Theme | undefined>(undefined);

/** Stands at the root: all that is inside draws again when the colour scheme or the phone's scales change. */
export function ThemeProvider({ children }: { readonly children: ReactNode }) {
  return <ThemeContext value={useTracked(currentTheme)}>{children}</ThemeContext>;
}

/** The colours and styles to draw with now: `const { style, colors, scheme } = useTheme()`. */
export const useTheme = (): Theme => use(ThemeContext) ?? currentTheme();
