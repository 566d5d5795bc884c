import { defineConfig, type OxlintOverride } from 'oxlint';

/** The rooms of `src/`, lowest first. Imports go down only. */
const ROOMS = ['platform', 'i18n', 'core', 'ui', 'shell', 'realtime', 'FEATURES', 'unreached', 'app'];

const FEATURES = [
  'signin',
  'daily',
  'booking',
  'room',
  'roadmap',
  'grouptalk',
  'newlearner',
  'quiz',
  'vocabulary',
  'chat',
  'profile',
  'payment',
];

const foldersOf = (room: string): string[] => (room === 'FEATURES' ? FEATURES : [room]);

const higherThan = (room: string) => ({
  group: ROOMS.slice(ROOMS.indexOf(room) + 1)
    .flatMap(foldersOf)
    .flatMap((folder) => [`@/${folder}`, `@/${folder}/**`]),
  message: 'A lower room does not know a higher one.',
});

/**
 * Features see of each other what their `index.ts` offers. Only `app` looks inside: it loads each screen by `import()`
 * from where it lies, since an index would bring all of a feature's screens at once.
 */
const insidesOfOthers = (feature: string) => ({
  group: FEATURES.filter((other) => other !== feature).map((other) => `@/${other}/**`),
  message: 'Another feature is imported by its index.ts only.',
});

const bordersOf = (room: string, folder: string) =>
  room === 'FEATURES' ? [higherThan(room), insidesOfOthers(folder)] : [higherThan(room)];

const allOfDates = { name: 'date-fns', message: "A browser would get all of it: import from 'date-fns/format'." };

const refuse = (
  files: string,
  patterns: object[],
  paths: { name: string; message: string }[] = [],
): OxlintOverride => ({
  files: [files],
  rules: { 'no-restricted-imports': ['error', { patterns, paths: [allOfDates, ...paths] }] },
});

const borders = ROOMS.slice(0, -1).flatMap((room) =>
  foldersOf(room).map((folder) => refuse(`src/${folder}/**`, bordersOf(room, folder))),
);

const allComponents = {
  name: '@/ui',
  message: 'The first screen would wait for every component: import the ones shown here from their own files.',
};

const firstScreen = [
  refuse('src/app/routes/**', [], [allComponents]),
  refuse('src/shell/**', bordersOf('shell', 'shell'), [allComponents]),
  refuse('src/signin/{social,welcome}/**', bordersOf('FEATURES', 'signin'), [allComponents]),
];

export default defineConfig({
  plugins: ['typescript', 'import', 'react', 'unicorn', 'promise'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'no-unused-vars': 'error',
    'typescript/no-explicit-any': 'error',
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    eqeqeq: 'error',
    // Copies are made on purpose where a list may change while it is gone through.
    'unicorn/no-useless-spread': 'off',
    // Animated values and latest handlers live in refs.
    'react/refs': 'off',
    'react/immutability': 'off',
    'react/set-state-in-effect': 'off',
    'react/no-children-prop': 'off',
    'react/react-in-jsx-scope': 'off',
  },
  overrides: [
    { files: ['sandbox/**', 'e2e/**'], rules: { 'react/rules-of-hooks': 'off' } },
    ...borders,
    ...firstScreen,
  ],
  ignorePatterns: [
    'dist',
    'public',
    'assets',
    'src/ui/flag/flagFiles.ts',
    'src/ui/icons/registry.native.ts',
    'src/ui/icons/sizes.ts',
  ],
});
