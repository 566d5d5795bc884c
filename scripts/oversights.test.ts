import { expect, test } from 'vitest';

import { numbersAsAnswers } from './lib/numbersAsAnswers';

const FAULTY = `
  import { View } from 'react-native';
  const NAMES = { 1: { name: 'one' }, 2: { name: 'two' } };
  export function Faulty({ count, type, names }: { count?: number; type: 1 | 2; names: string[] }) {
    const known = type && NAMES[type];
    return (
      <View accessibilityLabel={count && names[0] ? 'some' : 'none'}>
        {count && <View />}
        {known ? names.length && 'text' : count !== 0 && <View />}
      </View>
    );
  }
`;

test('where nothing is drawn without a count, no count of 0 is drawn either', () => {
  const found = numbersAsAnswers(process.cwd(), { [`${process.cwd()}/src/Faulty.tsx`]: FAULTY });
  expect(found).toEqual(['type', 'count', 'names.length'].map((condition) => `src/Faulty.tsx: ${condition}`));
});
