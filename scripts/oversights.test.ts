import { afterAll, beforeAll, expect, test } from 'vitest';

import { numbersAsAnswers } from './lib/numbersAsAnswers';
import { openSources, type Sources } from './lib/sources';
import { unreadReplies } from './lib/unreadReplies';

const NUMBERS = `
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

const REPLIES = `
  import { api } from '@/core/api';
  import { expectSuccess } from '@/core/http';
  import { useTask } from '@/core/useTask';
  import { write } from '@/core/write';
  const block = write(api.relation.blockMod, 'repeat');
  export function useFaulty() {
    useTask(block);
    useTask(api.relation.blockMod);
    useTask(async () => expectSuccess(await api.relation.getStats()));
    useTask(api.relation.getStats);
    useTask(async (id: number) => {
      void api.relation.unblockMod(id);
      await api.relation.favoriteMod(id).catch(() => undefined);
      await api.relation.unfavoriteMod(id);
      await api.relation.moderatorStats(id);
    });
  }
`;
const PART = `
  import { api } from '@/core/api';
  const { relation } = api;
  export const block = async (id: number) => {
    await relation.blockMod(id);
  };
`;

/** All the code is read, which takes a busy machine its time. */
const timeout = 60_000;

let sources: Sources;
beforeAll(() => {
  sources = openSources(process.cwd(), {
    'src/Numbers.tsx': NUMBERS,
    'src/part.ts': PART,
    'src/replies.ts': REPLIES,
  });
}, timeout);
afterAll(() => sources.close());

test('where nothing is drawn without a count, no count of 0 is drawn either', { timeout }, () => {
  const faults = ['type', 'count', 'names.length'];
  expect(numbersAsAnswers(sources)).toEqual(faults.map((condition) => `src/Numbers.tsx: ${condition}`));
});

test('no refusal of the service goes unseen', { timeout }, () => {
  const faults = [
    'part.ts: await relation.blockMod(id);',
    'replies.ts: api.relation.blockMod',
    'replies.ts: api.relation.getStats',
    'replies.ts: await api.relation.unfavoriteMod(id);',
    'replies.ts: await api.relation.moderatorStats(id);',
  ];
  expect(unreadReplies(sources)).toEqual(faults.map((request) => `src/${request}`));
});
