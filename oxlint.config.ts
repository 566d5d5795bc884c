import { defineConfig, type OxlintOverride } from 'oxlint';

/** The rooms of `src/`, lowest first. Imports go down only. */
const ROOMS = ['platform', 'i18n', 'core', 'ui', 'shell', 'realtime', 'FEATURES', 'app'];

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

const downwards = ROOMS.slice(0, -1).map((room, index): OxlintOverride => ({
  files: foldersOf(room).map((folder) => `src/${folder}/**`),
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            group: ROOMS.slice(index + 1)
              .flatMap(foldersOf)
              .flatMap((folder) => [`@/${folder}`, `@/${folder}/**`]),
            message: 'A lower room does not know a higher one.',
          },
        ],
      },
    ],
  },
}));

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
  overrides: [{ files: ['sandbox/**', 'e2e/**'], rules: { 'react/rules-of-hooks': 'off' } }, ...downwards],
  ignorePatterns: ['dist', 'public', 'assets', 'src/ui/icons/registry.native.ts', 'src/ui/icons/sizes.ts'],
});
