import { defineConfig } from 'oxlint';

const allOfDates = { name: 'date-fns', message: "A browser would get all of it: import from 'date-fns/format'." };

const allComponents = {
  name: '@/ui',
  message: 'The first screen would wait for every component: import the ones shown here from their own files.',
};

export default defineConfig({
  options: { typeAware: true },
  plugins: ['typescript', 'import', 'react', 'unicorn', 'promise'],
  jsPlugins: ['./scripts/lib/borders.ts'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'no-unused-vars': 'error',
    'typescript/no-explicit-any': 'error',
    // `void` says that nobody waits on purpose.
    'typescript/no-floating-promises': 'error',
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
    // They know the types, and still name only what is meant so.
    'typescript/unbound-method': 'off',
    'typescript/no-meaningless-void-operator': 'off',
    'typescript/no-misused-spread': 'off',
    'typescript/no-base-to-string': 'off',
    'typescript/restrict-template-expressions': 'off',
    'typescript/no-useless-default-assignment': 'off',
    'typescript/no-redundant-type-constituents': 'off',
    'typescript/await-thenable': 'off',
  },
  overrides: [
    { files: ['sandbox/**', 'e2e/**'], rules: { 'react/rules-of-hooks': 'off' } },
    {
      files: ['src/**'],
      rules: { 'tavo/borders': 'error', 'no-restricted-imports': ['error', { paths: [allOfDates] }] },
    },
    {
      files: ['src/app/{navigator,routes}/**', 'src/shell/**', 'src/signin/{social,welcome}/**'],
      rules: { 'no-restricted-imports': ['error', { paths: [allOfDates, allComponents] }] },
    },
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
