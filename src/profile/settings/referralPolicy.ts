import type { ConfigurationItem } from '@/core/model/records';

export interface PolicyEntry {
  /** What the friend does. */
  content: string;
  /** What the learner gets for it. */
  description: string;
}

const KEY = 'USER_REFERRAL_POLICY';
/** Holds wherever there is no policy of its own. */
const ABROAD = 'B4';

const isEntry = (value: unknown): value is PolicyEntry => typeof value === 'object' && value !== null;

function entriesOf({ value }: ConfigurationItem): PolicyEntry[] {
  try {
    return [JSON.parse(value) as unknown].flat().filter(isEntry);
  } catch (error) {
    console.error('Error parsing JSON:', error);
    return [];
  }
}

/** What friends bring the learner, by the learner's country. */
export function referralPolicy(items: readonly ConfigurationItem[], country?: string | null): PolicyEntry[] {
  const place = country === 'TH' || country === 'VN' ? country : ABROAD;
  return items.filter((item) => item.key === KEY && item.country === place).flatMap(entriesOf);
}
