/*
 * Turns the order of two lists, layers and rooms, into import bans, next to the lint rules that
 * hold everywhere. A folder's index goes to layerRules, which gathers the patterns for all that
 * stands after it, and mayNotImport wraps them as one override for a glob. Moving a name in either
 * list therefore changes what its files may import. Where several overrides match a file, the last
 * one that sets a rule decides, so broad globs stand before narrow ones and the exemptions for
 * tests come at the end.
 */
import { type OxlintOverride, defineConfig } from 'oxlint';

/** The app's folders: each may import what stands before it, and nothing that comes after. */
const layers = [
  'util',
  'db',
  'locales',
  'models',
  'lib',
  'data',
  'styles',
  'components',
  'navigators',
  'views',
  'core',
] as const;

/** The rooms of src/data, in the same order: from what is known, over how the app talks, to what people do. */
const rooms = [
  'within-session',
  'after-other-saves',
  'fetch-times',
  'form',
  'device-assets',
  'device',
  'locating',
  'fetch',
  'system-status',
  'schedule',
  'watering-status',
  'water',
  'alerts',
  'calendar',
  'watering-history',
  'next-start-time',
  'help',
  'flood-sensors',
  'socket',
  'flow-data',
  'attached',
  'program',
  'account',
  'partners',
  'derovive',
  'events',
  'networking',
  'link',
  'active-device',
  'home',
  'device-form',
  'smart-watering',
  'landscape',
  'push-notifications',
  'chat',
  'feedback',
  'session',
  'sharing',
  'device-list',
  'command',
  'firmware',
  'app-state',
  'device-settings',
  'zones',
  'onboarding',
  'app-launch',
] as const;

/** From here on files draw: they know the libraries of the screen. */
const firstScreens = layers.indexOf('styles');

/**
 * Goes only to layers that stand before styles. src/platform is not among the layers, so no layer
 * is barred from importing it.
 */
const nativeLibraries = {
  group: [
    'react-native',
    'react-native-*',
    'react-native/*',
    '@react-navigation/*',
    'expo',
    'expo-*',
    '@expo/*',
    '@react-native*/**',
  ],
  message: 'Only the phone layer and the screens know native libraries: ask src/platform.',
};
/**
 * The layer patterns are written with @/, so a relative path that climbs three folders would slip
 * past them.
 */
const farAway = { group: ['../../../*'], message: 'Use the @/ path for other areas.' };
/**
 * layerRules hands this to every layer and room but command, which is where these modules get
 * used.
 */
const unconfirmed = {
  group: ['@/data/socket/write', '@/data/command/confirmed'],
  message: 'Tell a device something by command, ask or writer: CONTRIBUTING.md says which.',
};
/**
 * These send a command and wait for nothing: a Stop that got lost would look like one that was heard. They are kept
 * since the writer has every command by its known name, and its test holds what each one sends.
 */
const blindCommands = {
  group: ['**/socket/writer', './writer'],
  importNames: [
    'waterStations',
    'stopWatering',
    'skipStation',
    'setAutoMode',
    'setOffMode',
    'rainDelay',
    'getCellularStatus',
    'getStationConfigs',
    'getEthernetStatus',
    'setPumpConfigs',
    'flowSensorParams',
    'syncRequest',
    'subscribeDevice',
  ],
  message:
    'It confirms nothing. What people press goes through src/data/command; whoever needs the answer asks.',
};
/**
 * Shared with the override for src/platform, which is built without layerRules.
 */
const simulator = { group: ['@simulator/**'], message: 'The app does not know the simulator.' };

/**
 * One entry of the patterns option of no-restricted-imports.
 */
interface Pattern {
  readonly group: string[];
  /**
   * With names, only these are refused and the rest of the module stays open; without them the
   * whole module is.
   */
  readonly importNames?: string[];
  readonly message: string;
}

/**
 * All patterns for a glob have to come in one call: a later override for the same files replaces
 * the options of this rule and does not add to them.
 */
const mayNotImport = (files: string, ...patterns: Pattern[]): OxlintOverride => ({
  files: [files],
  rules: { 'no-restricted-imports': ['error', { patterns }] },
});

/**
 * The place is an index in layers; roomsAbove is filled only for rooms of src/data. For the room
 * zones, place is 5 and roomsAbove holds onboarding and app-launch: with the five layers after
 * data that makes seven folders, so fourteen patterns.
 */
const layerRules = (files: string, place: number, roomsAbove: readonly string[] = []) => {
  // Two patterns for each folder, since a room can be a single file, such as @/data/help, or a
  // folder with files beneath it.
  const above = [...layers.slice(place + 1), ...roomsAbove.map(room => `data/${room}`)].flatMap(folder => [
    `@/${folder}`,
    `@/${folder}/**`,
  ]);
  // Nothing stands above core, so its list is empty and the group is left out. The test for
  // "command" looks at the glob's text: a new layer or room with that word in its name would lose
  // the unconfirmed ban too.
  return mayNotImport(
    files,
    ...(above.length > 0
      ? [{ group: above, message: 'Imports point downwards: hand in what is needed from above.' }]
      : []),
    ...(place < firstScreens ? [nativeLibraries] : []),
    ...(files.includes('command') ? [] : [unconfirmed]),
    blindCommands,
    farAway,
    simulator,
  );
};

/**
 * Has no full stop, because some messages go on after it with a colon and the replacement to use.
 */
const notOnPhones = "Not every phone's script engine has it";

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc'],
  categories: { correctness: 'error' },
  rules: {
    'no-console': 'error',
    eqeqeq: 'error',
    'sort-imports': 'error',
    'no-var': 'error',
    'prefer-const': 'error',
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/no-floating-promises': 'error',
    'typescript/no-misused-promises': ['error', { checksVoidReturn: false }],
    'typescript/strict-boolean-expressions': [
      'error',
      { allowString: false, allowNumber: false, allowNullableObject: true, allowNullableBoolean: true },
    ],
    'typescript/switch-exhaustiveness-check': ['error', { considerDefaultExhaustiveForUnions: true }],
    'typescript/consistent-type-imports': 'error',
    'unicorn/no-thenable': 'off',
    'no-restricted-properties': [
      'error',
      { property: 'with', message: `${notOnPhones}.` },
      { property: 'toSpliced', message: `${notOnPhones}.` },
      { object: 'Map', property: 'groupBy', message: `${notOnPhones}: use groupBy.` },
      { object: 'Promise', property: 'any', message: `${notOnPhones}: use firstSuccess.` },
    ],
  },
  overrides: [
    ...layers.map((layer, place) => layerRules(`src/${layer}/**`, place)),
    ...rooms.map((room, place) =>
      layerRules(`src/data/{${room}.ts,${room}/**}`, layers.indexOf('data'), rooms.slice(place + 1)),
    ),
    // The routes are where a way leads up to the screens.
    layerRules('src/navigators/routes/**', layers.indexOf('views')),
    mayNotImport(
      'src/platform/**',
      { group: ['@/*', '@/**', '!@/platform/**'], message: 'The phone layer imports nothing of ours.' },
      simulator,
    ),
    mayNotImport('src/schema/**', {
      group: ['@/*', '@/**', '!@/schema/**'],
      message: 'Types stand on their own.',
    }),
    mayNotImport('simulator/**', {
      group: ['@/*', '@/**', '!@/lib/protocol/**', '!@/schema/**'],
      message: 'The simulator shares protocol tables and record types with the app, never its logic.',
    }),
    {
      files: ['**/*.test.ts', 'stories/**', 'tools/**', 'simulator/**'],
      rules: { 'no-console': 'off', 'no-restricted-properties': 'off' },
    },
    {
      files: ['src/data/**/*.test.ts', 'src/data/testing/**', 'src/views/**/*.test.ts'],
      rules: { 'no-restricted-imports': 'off' },
    },
  ],
  ignorePatterns: ['dist', 'android', 'ios', 'node_modules'],
});
