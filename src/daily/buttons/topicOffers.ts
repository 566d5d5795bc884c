import { TopicButtonTooltip } from '@/core/model/enums';
import type { TopicActionButton } from '@/core/model/topicRecords';
import type { TranslationKey } from '@/i18n';

/** Where a press leads: to the choice of a teacher, or into the lesson of one who is calling. */
type Way = 'teachers' | 'room';

export interface Offer {
  tx: TranslationKey;
  leadsTo?: Way;
  look: 'step' | 'again' | 'booked' | 'other';
  isEnabled: boolean;
  /** Why it can't be pressed, or what is missing. */
  tooltip?: TopicButtonTooltip;
}

/** Where and when the buttons show. */
export interface Circumstances {
  isRestudy?: boolean;
  isTomorrow?: boolean;
  fromTopicDetail?: boolean;
  /** The learner is from abroad and has no course yet. */
  isChoosingCourse?: boolean;
}

type Kind = Pick<Offer, 'leadsTo' | 'look'> & { tx?: TranslationKey };

/** What becomes a button. Without a text of its own it goes by the circumstances. */
const KINDS = new Map<string, Kind>([
  ['join', { look: 'step', leadsTo: 'teachers' }],
  ['join_talk_now', { look: 'step', leadsTo: 'teachers' }],
  ['accept_calling', { look: 'step', leadsTo: 'room' }],
  ['register', { look: 'step', leadsTo: 'teachers', tx: 'common.choose_a_teacher' }],
  ['replay', { look: 'again', leadsTo: 'teachers', tx: 'common.learnRetry' }],
  ['already_booked', { look: 'booked', tx: 'common.booked' }],
]);

/** The service may come to know more than the app does. */
const UNKNOWN: Kind = { look: 'other', tx: 'common.join' };

/** Other places of the app offer these. */
const ELSEWHERE = ['join_listen', 'view_detail', 'join_with_moderator', 'do_quiz', 'do_quiz_again'];

function joinText({ isRestudy, isTomorrow, fromTopicDetail, isChoosingCourse }: Circumstances): TranslationKey {
  if (isRestudy) return 'common.learnRetry';
  if (isTomorrow) return 'common.book';
  if (!fromTopicDetail) return 'common.join';
  return isChoosingCourse ? 'global.schedule' : 'common.choose_a_teacher';
}

const isKnown = (tooltip?: string): tooltip is TopicButtonTooltip =>
  Object.values<string | undefined>(TopicButtonTooltip).includes(tooltip);

/** The buttons under a topic, out of what the service offers on it. */
export function topicOffers(buttons: readonly TopicActionButton[], circumstances: Circumstances): Offer[] {
  const isStudied = buttons.some(({ action }) => action === 'replay');
  const hidden = isStudied ? [...ELSEWHERE, 'join'] : ELSEWHERE;
  return buttons
    .filter(({ action }) => !hidden.includes(action))
    .map(({ action, is_enable, tooltip }) => {
      const kind = KINDS.get(action) ?? UNKNOWN;
      return {
        ...kind,
        tx: kind.tx ?? joinText(circumstances),
        isEnabled: is_enable && kind.look !== 'booked',
        tooltip: isKnown(tooltip) ? tooltip : undefined,
      };
    });
}

/** Neighbours with the same tooltip stand together, and so do those without one. */
export function inGroups(offers: readonly Offer[]): Offer[][] {
  const groups: Offer[][] = [];
  for (const offer of offers) {
    const last = groups.at(-1);
    if (last && last[0]?.tooltip === offer.tooltip) last.push(offer);
    else groups.push([offer]);
  }
  return groups;
}

/** Other learners' lessons on the topic can be listened to. */
export const offersListening = (buttons: readonly TopicActionButton[]): boolean =>
  buttons.some(({ action }) => action === 'join_listen');
