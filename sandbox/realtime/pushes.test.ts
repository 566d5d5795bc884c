import { expect, it } from 'vitest';

import { Pushes } from './pushes.ts';

const link = (url: string) => ({ type: 'link' as const, url });

it('brings a push to the browsers of the learner who registered them last, also when they come a little later', () => {
  const pushes = new Pushes();
  const heard: string[] = [];
  pushes.send(1, link('early'));
  const stop = pushes.listen('browser', (delivery) => heard.push(delivery.type === 'link' ? delivery.url : ''));
  expect(heard).toEqual([]);
  pushes.register(1, 'browser');
  expect(heard).toEqual(['early']);

  pushes.register(2, 'browser');
  pushes.send(1, link('to nobody'));
  pushes.unregister(1, 'browser');
  pushes.send(2, link('second learner'));
  stop();
  pushes.send(2, link('too late'));
  expect(heard).toEqual(['early', 'second learner']);
});
