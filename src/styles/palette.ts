export type ColorScheme = 'light' | 'dark';

/** Colours by what they say. Sun is the one thing to do, water is water, leaf is "all is well". */
const light = {
  app: '#F2F5F1',
  card: '#FFFFFF',
  text: '#14252B',
  muted: '#52646A',
  line: '#DDE4DF',
  header: '#14252B',
  track: '#DCE7EC',
  /** What lies on a track, such as the choice that is taken. */
  raised: '#FFFFFF',
  selected: '#E8EFEA',
  disabled: '#E3E8E4',
  'disabled-text': '#586970',
  pressed: 'rgba(20, 37, 43, 0.08)',
  overlay: 'rgba(11, 21, 24, 0.6)',

  water: '#0D69A3',
  'water-fill': '#2A9BDD',
  'water-ground': '#E3F1FA',
  leaf: '#23704A',
  'leaf-ground': '#E2F2E8',
  gold: '#B87D00',
  warning: '#8A5300',
  'warning-ground': '#FFF1D6',
  alarm: '#B92D25',
  'alarm-ground': '#FCE6E3',
};

const dark: typeof light = {
  app: '#0F1B1F',
  card: '#1A2A30',
  text: '#EDF3F0',
  muted: '#A8B8BC',
  line: '#2C3E45',
  header: '#0B1518',
  track: '#2A3E46',
  raised: '#435D68',
  selected: '#243840',
  disabled: '#26373E',
  'disabled-text': '#9AABB0',
  pressed: 'rgba(237, 243, 240, 0.10)',
  overlay: 'rgba(0, 0, 0, 0.7)',

  water: '#6CC3F5',
  'water-fill': '#3FA9E8',
  'water-ground': '#17384A',
  leaf: '#7FD3A0',
  'leaf-ground': '#1B3A2B',
  gold: '#FFC83D',
  warning: '#FFC46B',
  'warning-ground': '#3C2E14',
  alarm: '#FF9A8F',
  'alarm-ground': '#43211E',
};

/** The same by day and by night: what lies on the dark bars, on filled buttons and in the pictures. */
const constant = {
  transparent: 'transparent',
  white: '#FFFFFF',
  black: '#000000',

  sun: '#FFC83D',
  'sun-pressed': '#EDB21F',
  ink: '#14252B',
  stop: '#C7382F',
  'stop-pressed': '#A32A22',

  'leaf-fill': '#2E8B57',
  'field-line': '#6F8288',
  'header-muted': '#B9C9CD',
  'header-leaf': '#8EE0AE',
  'tab-inactive': '#9FB1B6',

  'program-a': '#0D69A3',
  'program-b': '#23704A',
  'program-c': '#7A4A9E',
  'program-d': '#A34E16',
  'program-manual': '#52646A',
  /** Where a glass is empty. */
  glass: '#E3F1FA',

  /** Lighter than program A: the two stand side by side in the calendar. */
  'program-smart': '#2A9BDD',

  'LED-red': '#E0483E',
};

/** Every colour name of the app. Some name what they dress, and point to the colour that has their meaning. */
const named = (theme: typeof light) => ({
  ...constant,
  ...theme,

  'sprinkler-shape-yellow': 'rgba(255, 200, 61, 0.55)',

  'dark-blue': constant['program-a'],

  'chat.agent-message.bg': theme.card,
  'chat.agent-message.text': theme.text,
  'chat.customer-message.bg': constant['program-b'],
  'chat.customer-message.text': constant.white,
  'chat.system-message': theme.muted,
  'chat.send-message-button.bg': constant.sun,
});

export const palettes = { light: named(light), dark: named(dark) };

export type Palette = Readonly<typeof palettes.light>;
export type ColorName = keyof Palette;
