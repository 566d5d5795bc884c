import { expect, test } from 'vitest';

import { actionButtons } from './actionButtons';

/** "2 replay off" is an action that can't be taken, second in its order. */
const offers = (text: string) =>
  text.split(', ').map((offer) => {
    const [order, action = '', off] = offer.split(' ');
    return { action, order: Number(order), is_enable: !off };
  });

test.each([
  ['1 join_talk_now, 2 register, 4 view_detail', ['*common.start_lesson', 'mod.schedule', 'common.preview']],
  ['3 do_quiz, 1 replay, 2 join_listen', ['*roadmap.study', 'common.listen', 'common.doquiz']],
  ['1 register, 1 replay', ['*mod.schedule', 'roadmap.study']],
  ['1 view_detail, 2 join_talk_now', ['common.preview', 'common.start_lesson']],
  ['1 join_listen, 2 do_quiz_again', ['common.listen', 'common.doquiz']],
  ['0 register off, 1 replay', ['roadmap.study']],
  ['0 already_booked, 1 replay', ['roadmap.study']],
  ['1 join, 2 accept_calling, 3 join_with_moderator, 4 constructor', []],
])('"%s" becomes %j', (text, wanted) =>
  expect(actionButtons(offers(text)).map(({ tx, isPrimary }) => (isPrimary ? `*${tx}` : tx))).toEqual(wanted),
);
