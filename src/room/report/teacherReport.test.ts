/*
 * Checks how ticked reasons become a report, and when words are still missing.
 */
import { expect, it } from 'vitest';

import type { ReportReason } from '@/core/model/socialRecords';
import { toggled } from '@/core/toggled';

import { lacksDetail, teacherReport } from './teacherReport';

const slides = { id: 1, content: 'The slides do not open', detail_required: false };
const other = { id: 2, content: 'Something else', detail_required: true };
/**
 * A second reason that asks for words, to show that both get the same ones.
 */
const more = { id: 3, content: 'Something about the teacher', detail_required: true };

it('sends every ticked reason, in the order of ticking, with the words that it asks for', () => {
  // The first `slides` ticks it, the second unticks it and the third ticks it again, now behind
  // `more`: the ids end as 2, 3, 1.
  const ticked = [other, slides, more, slides, slides].reduce<ReportReason[]>(toggled, []);
  // Without a room the report still has its full shape, with fallbacks for both ids.
  expect(teacherReport(ticked, ' too loud ', undefined)).toEqual({
    reasons: [
      { reason_id: 2, reason_detail: 'too loud' },
      { reason_id: 3, reason_detail: 'too loud' },
      { reason_id: 1, reason_detail: 'The slides do not open' },
    ],
    objective: { id: 0, type: 'mod' },
    context: { room_id: '' },
  });
});

// A lone blank counts as no words, while missing words do not matter if no ticked reason asks for
// them.
it.each([
  ['no words for a reason that asks for some', [slides, other], ' ', true],
  ['words for it', [slides, other], 'x', false],
  ['no reason that asks for any', [slides], '', false],
])('%s', (_what, ticked, detail, isMissing) => expect(lacksDetail(ticked, detail)).toBe(isMissing));
