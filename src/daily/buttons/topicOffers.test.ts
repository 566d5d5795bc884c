/*
 * Checks how the service's actions become offers: which are left out, what they say, where they
 * lead, whether they can be pressed and how neighbours are grouped. `button` and `buttons` build
 * the input, and the expectations compare only the fields in question.
 */
import { expect, test } from 'vitest';

import { type Circumstances, inGroups, topicOffers } from './topicOffers';

const button = (action: string, is_enable = true, tooltip?: string) => ({ action, is_enable, tooltip });
const buttons = (actions: string) =>
  actions
    .split(' ')
    .filter(Boolean)
    .map((action) => button(action));

// An offer that leads nowhere ends in a bare `>`. With `replay` there, `join` drops out.
// `constructor` is a name that plain objects inherit: looked up in one, it would find something,
// while the `Map` finds nothing and falls back to the unknown kind.
test.each([
  ['join', ['common.join>teachers']],
  ['join replay join_listen', ['common.learnRetry>teachers']],
  ['join_talk_now register view_detail', ['common.join>teachers', 'common.choose_a_teacher>teachers']],
  ['accept_calling', ['common.join>room']],
  ['do_quiz do_quiz_again join_with_moderator join_listen', []],
  ['already_booked', ['common.booked>']],
  ['constructor', ['common.join>']],
])('"%s" becomes %j', (actions, wanted) =>
  expect(topicOffers(buttons(actions), {}).map(({ tx, leadsTo }) => `${tx}>${leadsTo ?? ''}`)).toEqual(wanted),
);

// Each row wins over the flags set after it: restudy, then tomorrow, then the topic's own page.
// The last shows that choosing a course changes nothing away from that page.
test.each<[string, Circumstances]>([
  ['common.learnRetry', { isRestudy: true, isTomorrow: true, fromTopicDetail: true }],
  ['common.book', { isTomorrow: true, fromTopicDetail: true }],
  ['global.schedule', { fromTopicDetail: true, isChoosingCourse: true }],
  ['common.choose_a_teacher', { fromTopicDetail: true }],
  ['common.join', { isChoosingCourse: true }],
])('a lesson is offered as "%s" with %j', (text, circumstances) => {
  const texts = topicOffers(buttons('join join_talk_now accept_calling'), circumstances).map(({ tx }) => tx);
  expect(texts).toEqual([text, text, text]);
});

test('the service alone says what can be pressed, but a booked lesson never can', () => {
  const offers = topicOffers([button('join'), button('register', false), button('already_booked')], {});
  expect(offers.map(({ isEnabled }) => isEnabled)).toEqual([true, false, false]);
});

// `sunny_today` is dropped, so the third button has no tooltip, like the fourth, and they form the
// second group.
test('neighbours share a tooltip, and one that the app does not know is left out', () => {
  const offers = topicOffers(
    [
      button('join_talk_now', false, 'upgrade_course'),
      button('register', false, 'upgrade_course'),
      button('join', true, 'sunny_today'),
      button('join'),
    ],
    {},
  );
  expect(inGroups(offers).map((group) => [group.length, group[0]?.tooltip])).toEqual([
    [2, 'upgrade_course'],
    [2, undefined],
  ]);
});
