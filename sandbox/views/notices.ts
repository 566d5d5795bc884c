import type { UIBlock } from '../../src/core/model/records.ts';
import { POPULAR_PLAN_ID } from '../library/packages.ts';
import { VOUCHERS } from '../library/vouchers.ts';
import type { Learner } from '../world/learner.ts';
import { isGlobal } from '../world/newLearner.ts';
import { sessionsLeft } from './topicButtons.ts';

const FEW_SESSIONS = 3;
const CALM = { color: '#1B4A8F', bg_color: '#E8F1FF' };
const URGENT = { color: '#8A3B12', bg_color: '#FFF0E0' };

/** For learners from Vietnam without a session left. Those from abroad find their offers under "Pricing". */
export function voucher(learner: Learner): UIBlock[] {
  if (isGlobal(learner) || sessionsLeft(learner) > 0) return [];
  const code = 'TAVO20';
  return [voucherBlock(code, VOUCHERS[code]?.value ?? 0)];
}

export function voucherBlock(code: string, value: number): UIBlock {
  const voucher_info = { code, package_id: POPULAR_PLAN_ID, image: '/images/vouchers/gift.svg' };
  return { type: 'voucher', user_voucher_config: { voucher_code: code, voucher_value: value, voucher_info } };
}

export function alerts(learner: Learner): UIBlock {
  const left = sessionsLeft(learner);
  const few = { ...URGENT, icon: '/images/alerts/few.svg', description: `Sessions left in your course: ${left}.` };
  const early = 'You can join a booked lesson from five minutes before its start.';
  const rule = { ...CALM, icon: '/images/alerts/clock.svg', description: early };
  return { type: 'alert', alert_config: { alerts: left <= FEW_SESSIONS ? [few, rule] : [rule] } };
}
