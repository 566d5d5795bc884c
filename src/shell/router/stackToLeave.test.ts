import { expect, test } from 'vitest';

import { stackToLeave } from './stackToLeave';

type Navigation = Parameters<typeof stackToLeave>[0];

const navigator = (type: string, pages: string[], around?: Navigation) =>
  ({ getState: () => ({ type, routes: pages.map((key) => ({ key })) }), getParent: () => around }) as Navigation;

const root = navigator('stack', ['Tabbar', 'ProfileScreen']);
const tabs = navigator('tab', ['Topics', 'Profile'], root);

test.each([
  ['lies over another one', navigator('stack', ['Main', 'Account'], root), 'own'],
  ['stands alone', navigator('stack', ['Account'], root), 'around'],
  ['stands alone in a tab', navigator('stack', ['Account'], tabs), 'none'],
  ['has others over it', navigator('stack', ['Account', 'ChangePass'], root), 'none'],
  ['is gone', navigator('stack', ['Main'], root), 'none'],
  ['is a tab', navigator('tab', ['Topics', 'Account'], root), 'none'],
])('closing a page that %s', (_, own, left) =>
  expect(stackToLeave(own, 'Account')).toBe({ own, around: root, none: undefined }[left]),
);
