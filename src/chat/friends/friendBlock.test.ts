import { expect, test } from 'vitest';

import { EFriendStatus } from '@/core/model/enums';

import { friendBlock, type FriendPlace } from './friendBlock';

const { PENDING, FRIEND, RECEIVE, DECLINE, NONE } = EFriendStatus;

/** As "small: add", with the places in the order of the table below. */
const shownIn = (status: EFriendStatus | undefined) =>
  (['friend', 'none', 'request', undefined] satisfies (FriendPlace | undefined)[]).map((place) => {
    const { buttons, isDeclined, isCompact } = friendBlock(status, place);
    const shown = isDeclined ? 'declined' : buttons.join(' ');
    return isCompact && shown ? `small: ${shown}` : shown;
  });

test.each([
  [undefined, ['small: add', 'small: add', 'add', 'add']],
  [NONE, ['small: add', 'small: add', 'add', 'add']],
  [PENDING, ['small: cancel', 'small: cancel', 'cancel', 'cancel']],
  [FRIEND, ['', 'friends chat', '', 'friends chat']],
  [RECEIVE, ['', '', 'small: accept decline', 'accept decline']],
  [DECLINE, ['declined', 'declined', 'small: declined', 'declined']],
  [2 as EFriendStatus, ['', '', '', '']],
])('status %s offers, in rows of friends, with "none", in rows of requests and elsewhere: %j', (status, shown) =>
  expect(shownIn(status)).toEqual(shown),
);
