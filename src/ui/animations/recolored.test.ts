import { expect, test } from 'vitest';

import heart from '../../../assets/animations/heart.json';
import { recolored } from './recolored';

const fills = (animation: object) => new Set(JSON.stringify(animation).match(/"ty":"fl","c":\{"a":0,"k":\[[^\]]*\]/g));

test('the heart takes the colour of its caller, the sparks around it keep theirs', () => {
  const before = fills(heart);
  const after = fills(recolored(heart, [{ keypath: 'Fill 1', color: '#0000FF' }]));
  expect([...after].filter((fill) => !before.has(fill))).toEqual(['"ty":"fl","c":{"a":0,"k":[0,0,1,1]']);
  expect([...before].filter((fill) => !after.has(fill))).toHaveLength(1);
  expect(fills(heart)).toEqual(before);
});
