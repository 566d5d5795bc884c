import { expect, it } from 'vitest';

import { canSend, leaveReport } from './leaveReport';

const busy = { id: 1, content: 'I have no time', detail_required: false };
const other = { id: 2, content: 'Something else', detail_required: true };

it.each([
  ['no reason', undefined, 'a text', false],
  ['a plain reason', busy, '', true],
  ['a reason that asks for words, without any', other, '  ', false],
  ['a reason that asks for words, with some', other, 'x', true],
])('%s', (_what, reason, detail, isReady) => expect(canSend(reason, detail)).toBe(isReady));

it('sends a text only with the reason that asks for it', () => {
  expect(leaveReport(busy, 'typed for another one', 4, 'r1')).toMatchObject({ reason_id: 1, reason_detail: null });
  expect(leaveReport(other, 'too loud', undefined, 'r1')).toMatchObject({
    reason_detail: 'too loud',
    objective: { id: 0, type: 'user' },
    context: { room_id: 'r1' },
  });
});
