import type { ReportReason } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { invalid } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';

const reason = (id: number, content: string, detail_required = false): ReportReason => ({
  id,
  content,
  detail_required,
});

const REASONS: Record<string, ReportReason[]> = {
  leave_room: [
    reason(11, 'I have no time right now'),
    reason(12, 'The connection was bad'),
    reason(13, 'I could not understand the teacher'),
    reason(14, 'Something else', true),
  ],
  room_issue: [
    reason(21, 'I cannot hear the teacher'),
    reason(22, 'The teacher cannot hear me'),
    reason(23, 'The slides do not open'),
    reason(24, 'The teacher was unfriendly'),
    reason(26, 'There is a mistake in the lesson', true),
    reason(25, 'Something else', true),
  ],
};

interface Given {
  reason_id?: unknown;
  reason_detail?: unknown;
}

/** One reason about a lesson that was left, or several about a teacher. */
function report(call: Call) {
  const given = (Array.isArray(call.body.reasons) ? call.body.reasons : [call.body]) as Given[];
  const all = Object.values(REASONS).flat();
  const reasons = given.map(({ reason_id }) => all.find(({ id }) => id === Number(reason_id)));
  if (reasons.length === 0 || reasons.includes(undefined)) throw invalid('Please choose a reason.');
  const isSilent = ({ reason_detail }: Given) => typeof reason_detail !== 'string' || reason_detail.trim() === '';
  if (given.some((item, at) => reasons[at]?.detail_required && isSilent(item))) throw invalid('Please tell us more.');
  return said('Thank you. We will look into it.');
}

export const reportRoutes: Routes = {
  'GET /v1.1/report/reasons': (call) =>
    (REASONS[call.query.group ?? ''] ?? []).map((item) => ({ ...item, content: call.say(item.content) })),
  'POST /v1.1/report/issues': report,
};
