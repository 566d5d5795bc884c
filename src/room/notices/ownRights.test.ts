import { expect, test } from 'vitest';

import { ownRights } from './ownRights';

const member = (id: number, restricted_talking: boolean, allow_camera: boolean) => ({
  id,
  name: '',
  avatar: '',
  country: '',
  restricted_talking,
  allow_camera,
});

test.each([
  ['nobody has told who is there', undefined, [false, true]],
  ['the list is empty', [], [false, true]],
  ['only others are in the list', [member(8, true, true)], [false, false]],
  ['others may do what the learner may not', [member(8, false, true), member(7, true, false)], [true, false]],
])('when %s', (_, members, [isHoldToTalk, isCameraAllowed]) => {
  expect(ownRights(members, 7)).toEqual({ isHoldToTalk, isCameraAllowed });
});
