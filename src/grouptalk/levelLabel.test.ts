import { expect, test } from 'vitest';

import { levelLabel } from './levelLabel';

test.each([
  ['Elementary 1', 'Elementary'],
  ['Beginner', 'Beginner'],
  ['A11', 'A1'],
])('the level "%s" is shown as "%s"', (name, label) => expect(levelLabel(name)).toBe(label));
