/*
 * Turns the service's blocks and the lists fetched for them into one flat list of rows for the
 * home. `rowsOf` goes through the blocks in order, and `CARDS` holds a function for each known
 * type that builds its cards from the data. A list that is undefined yields a "coming" card in its
 * place; one that has arrived yields its cards, or none. Nothing is fetched or changed here, so
 * the same input gives the same rows.
 */
import { inRows } from '@/core/inRows';
import type { Id } from '@/core/model/Id';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import type { Hashtag, RegisteredTopic, TopicItem, UIBlock } from '@/core/model/topicRecords';

import type { TopicGroup } from './groups';

/** All that the blocks show. What is missing is still on its way. */
export interface HomeData {
  blocks: readonly UIBlock[];
  lessons: readonly RegisteredTopic[];
  trial?: readonly TopicGroup[];
  recommended?: readonly TopicGroup[];
  latest?: readonly TopicItem[];
  teachers?: readonly ModeratorSuggestion[];
  hashtags?: readonly Hashtag[];
  /** Of the hashtag that the learner has chosen. */
  topics?: readonly TopicItem[];
}

/**
 * `kind` tells which other fields a card has, so a `switch` on it narrows the type.
 */
type Card =
  | { kind: 'booked'; lesson?: RegisteredTopic }
  | { kind: 'pending'; purchaseId?: Id }
  | { kind: 'noLesson'; packages: readonly SubscriptionPackage[] }
  | { kind: 'welcome' }
  | { kind: 'heading'; group: TopicGroup }
  /** `isTutorial`: the walkthrough ends at the first one. */
  | { kind: 'topics'; topics: readonly TopicItem[]; isTutorial?: boolean }
  | { kind: 'group'; group: TopicGroup }
  | { kind: 'latest'; topics: readonly TopicItem[] }
  | { kind: 'teachers'; teachers: readonly ModeratorSuggestion[] }
  | { kind: 'hashtags'; hashtags: readonly Hashtag[] }
  | { kind: 'footer' }
  | { kind: 'coming' };

export type HomeRow = Card & { key: string };

/**
 * One array serves all blocks that wait. That works because `rowsOf` copies each card before it
 * adds a key.
 */
const COMING: Card[] = [{ kind: 'coming' }];

/**
 * Only a real 0 counts. A block without its config says nothing about lessons and isn't "out".
 */
const isOut = ({ current_status_session_config: status }: UIBlock): boolean => status?.remaining_session === 0;

/** The learner can take no lesson before buying some. */
export const isOutOfLessons = (blocks: readonly UIBlock[]): boolean =>
  blocks.some((block) => block.type === 'current_status_session' && isOut(block));

/** Somebody who has chosen a lesson already needs no welcome. */
const isWelcome = (blocks: readonly UIBlock[]): boolean =>
  !blocks.some(({ type }) => type === 'registered_topics' || type === 'pending_purchase');

/**
 * 7 topics at three to a row make rows of 3, 3 and 1. With `isTutorial` just the first of them
 * carries the flag, and `trialCards` asks for it only for the first group, so the walkthrough has
 * a single end.
 */
const cardsOf = (topics: readonly TopicItem[], perRow: number, isTutorial = false): Card[] =>
  inRows(topics, perRow).map((row, index) => ({ kind: 'topics', topics: row, isTutorial: isTutorial && index === 0 }));

function trialCards({ blocks, trial }: HomeData, perRow: number): Card[] {
  const groups = trial?.flatMap((group, place): Card[] => [
    { kind: 'heading', group },
    ...cardsOf(group.topics, perRow, place === 0),
  ]);
  // The welcome is there before the topics are. An empty `trial` leaves no "coming" behind, as it
  // has arrived.
  return [...(isWelcome(blocks) ? [{ kind: 'welcome' } as const] : []), ...(groups ?? COMING)];
}

/** By the service's names. Blocks of other types show nothing. */
const CARDS: Record<string, (home: HomeData, block: UIBlock, perRow: number) => Card[]> = {
  // The row stays even if there is no lesson: `lesson` is then undefined.
  registered_topics: ({ lessons }) => [{ kind: 'booked', lesson: lessons[0] }],
  pending_purchase: (_, block) => [{ kind: 'pending', purchaseId: block.pending_purchase_config?.purchase_id }],
  // All blocks are looked at, not just this one, so that the row agrees with `isOutOfLessons`. The
  // packages are gathered from all of them too.
  current_status_session: ({ blocks }) =>
    isOutOfLessons(blocks)
      ? [
          {
            kind: 'noLesson',
            packages: blocks.flatMap(({ current_status_session_config: status }) => status?.suggest_packages ?? []),
          },
        ]
      : [],
  topic_trial_global: (home, _, perRow) => trialCards(home, perRow),
  specific_hashtags: ({ recommended }) => recommended?.map((group) => ({ kind: 'group', group })) ?? COMING,
  // Undefined gives "coming", an empty list gives no row, and any other gives one row with all its
  // topics.
  latest_topics: ({ latest }) => (latest ? (latest.length > 0 ? [{ kind: 'latest', topics: latest }] : []) : COMING),
  moderator_suggestion: ({ teachers }) => (teachers ? [{ kind: 'teachers', teachers }] : COMING),
  // The hashtags don't wait for the topics of the chosen one; those rows follow once they are
  // there.
  hash_tag: ({ hashtags, topics = [] }, _, perRow) =>
    hashtags ? [{ kind: 'hashtags', hashtags }, ...cardsOf(topics, perRow)] : COMING,
  banner_trial_bottom: () => [{ kind: 'footer' }],
};

/** In the service's order, and in many small rows: of all the topics only those near the visible part are drawn. */
export function rowsOf(home: HomeData, perRow: number): HomeRow[] {
  const counts = new Map<string, number>();
  return home.blocks.flatMap((block) => {
    const { type } = block;
    const count = counts.get(type) ?? 0;
    counts.set(type, count + 1);
    // The type comes from the service. `Object.hasOwn` keeps out names such as "constructor",
    // which a plain lookup would find on the prototype.
    const cards = Object.hasOwn(CARDS, type) ? CARDS[type]?.(home, block, perRow) : undefined;
    // The first card of the second `latest_topics` block gets "latest_topics 1 0". The key doesn't
    // depend on the content, so a list that arrives takes over the key of its "coming" card.
    return (cards ?? []).map((card, place) => ({ ...card, key: `${type} ${count} ${place}` }));
  });
}
