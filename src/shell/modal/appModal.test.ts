import { expect, test } from 'vitest';

import { session } from '@/core/session/session';

import { shownModal, useModal } from './appModal';

test('an open modal does not outlive its learner’s session', () => {
  useModal().show('You have 3 lessons left');
  expect(shownModal.get()?.ui).toBe('You have 3 lessons left');
  session.end();
  expect(shownModal.get()).toBeUndefined();
});
