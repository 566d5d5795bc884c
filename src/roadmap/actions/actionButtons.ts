import type { TopicActionButton } from '@/core/model/topicRecords';
import type { TranslationKey } from '@/i18n';
import type { IconName } from '@/ui';

interface Face {
  tx: TranslationKey;
  icon?: IconName;
}

/** The service knows more actions; those belong to other places of the app. */
const FACES = {
  join_talk_now: { tx: 'common.start_lesson', icon: 'elearning' },
  replay: { tx: 'roadmap.study', icon: 'elearning' },
  register: { tx: 'mod.schedule', icon: 'calendar' },
  do_quiz: { tx: 'common.doquiz', icon: 'doquiz' },
  do_quiz_again: { tx: 'common.doquiz', icon: 'doquiz' },
  view_detail: { tx: 'common.preview' },
  join_listen: { tx: 'common.listen' },
} as const satisfies Record<string, Face>;

export type TopicAction = keyof typeof FACES;

export interface ActionButton extends Face {
  action: TopicAction;
  /** The step to take next. */
  isPrimary: boolean;
}

const isDrawn = (action: string): action is TopicAction => Object.hasOwn(FACES, action);

/** A look at the topic is no step on it. */
const isStep = (action: TopicAction): boolean => action !== 'view_detail' && action !== 'join_listen';

export const inOrder = (offers: readonly TopicActionButton[] = []): TopicActionButton[] =>
  offers.toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0));

/** The buttons of a topic. Where the first step of all can't be taken, no other one takes its place. */
export const actionButtons = (offers?: readonly TopicActionButton[]): ActionButton[] =>
  inOrder(offers).flatMap(({ action, is_enable }, place) =>
    is_enable && isDrawn(action) ? { action, ...FACES[action], isPrimary: place === 0 && isStep(action) } : [],
  );
