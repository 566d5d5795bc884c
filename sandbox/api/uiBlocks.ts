import { TutorialFlow } from '../../src/core/model/enums.ts';
import type { UIBlock } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import type { Language } from '../http/languageOf.ts';
import type { Routes } from '../http/routes.ts';
import { nextCourse } from '../library/courses.ts';
import { entryOf, TAGS, TEST_TOPIC_ID, topicById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { guideBlock } from '../views/guideBlock.ts';
import { alerts, voucher, voucherBlock } from '../views/notices.ts';
import { ownCourse, stepOf, topicsBeforeTest } from '../views/ownCourse.ts';
import { sessionsLeft } from '../views/topicButtons.ts';
import { hashtagInfo } from '../views/topicViews.ts';
import { activeBookings } from '../world/bookingState.ts';
import type { Learner } from '../world/learner.ts';
import { packagesFor } from '../world/prices.ts';
import { isWaiting } from '../world/purchases.ts';

const ProgressType = { CAN_NOT_UP: 1, CAN_UP: 2, FORCE_UP: 3, HIGHEST: 4 } as const;
const infos = (from: number, to: number) => TAGS.slice(from, to).map(hashtagInfo);
const block = (type: string, more: Partial<UIBlock> = {}): UIBlock => ({ type, ...more });

const booked = (learner: Learner) => (activeBookings(learner).length > 0 ? [block('registered_topics')] : []);

function pendingPurchase(learner: Learner): UIBlock[] {
  const purchase = learner.purchases.find((item) => item.trial && isWaiting(item));
  const topic = purchase?.trial && topicById(purchase.trial.topicId);
  const teacher = purchase?.trial && teacherById(purchase.trial.moderatorId);
  if (!purchase?.trial || !topic) return [];
  const topic_registration_info = {
    topic_id: topic.id,
    hash_tag_id: topic.hashtagId,
    topic_hashtag_id: entryOf(topic),
    title: topic.title,
    topic_title: topic.title,
    image: `/images/topics/${topic.id}.svg`,
    start_at: purchase.trial.startAt,
    moderator_id: purchase.trial.moderatorId,
    moderator_name: teacher?.name,
    moderator_avatar: teacher?.avatar,
  };
  const user_plan = { id: purchase.id, topic_registration_info };
  return [block('pending_purchase', { pending_purchase_config: { purchase_id: purchase.id, user_plan } })];
}

function getStarted(learner: Learner): UIBlock[] {
  const { trialPlan, record, voucher: offer } = learner;
  const blocks = [...pendingPurchase(learner), ...booked(learner)];
  if (trialPlan) {
    const user_plan = { id: trialPlan.id, topic_registration_info: trialPlan.info };
    blocks.push(block('temp_topic_registration', { temp_topic_registration_config: { user_plan } }));
  }
  // Somebody new from abroad chooses the first lesson before anything else.
  const isNew = record.tutorial_flow === TutorialFlow.GETTING_STARTED_GLOBAL && learner.lessons.length === 0;
  if (blocks.length === 0 && isNew) blocks.push(block('test_trial'));
  return offer ? [voucherBlock(offer.code, offer.value), ...blocks] : blocks;
}

function progress(learner: Learner): UIBlock[] {
  const course = ownCourse(learner);
  const test = topicById(TEST_TOPIC_ID);
  if (!course || !test) return [];
  const current = stepOf(learner, course);
  const max = course.topics.length;
  const missing = topicsBeforeTest(learner);
  const canTest = missing === 0;
  const progress_type =
    missing === undefined
      ? ProgressType.HIGHEST
      : current === max
        ? ProgressType.FORCE_UP
        : canTest
          ? ProgressType.CAN_UP
          : ProgressType.CAN_NOT_UP;
  const text_alert =
    missing === undefined
      ? 'The next level is not open yet.'
      : canTest
        ? 'You have learned enough to test for the next level.'
        : `Topics to study before you can test for the next level: ${missing}.`;
  const next_big_level = nextCourse(course)?.level ?? course.level;
  const config = { current, max, progress_type, text_alert, next_big_level };
  const skip = {
    already_booked: activeBookings(learner).some(({ topicId }) => topicId === test.id),
    topic_id: test.id,
    topic_hashtag_id: entryOf(test),
    hashtag_id: test.hashtagId,
  };
  return [
    block('progress', { progress_config: config }),
    ...(canTest ? [block('skip_level', { skip_level_config: skip })] : []),
  ];
}

const daily = (learner: Learner): UIBlock[] => [
  ...progress(learner),
  ...voucher(learner),
  alerts(learner),
  ...booked(learner),
  block('banner'),
  block('topic_talking_mod_with_one_user'),
  block('topic_up_coming'),
  ...(learner.lessons.length > 0 ? [block('topic_not_done_quiz')] : []),
  block('hot_topics', { specific_hashtags_config: { hashtags_info: infos(2, 3) } }),
  block('moderator_suggestion'),
  block('hash_tag'),
  block('topic_suggest'),
  block('specific_hashtags', { specific_hashtags_config: { hashtags_info: infos(3, 10) } }),
];

const home = (learner: Learner, language: Language): UIBlock[] => [
  ...pendingPurchase(learner),
  ...booked(learner),
  block('topic_trial_global', { topic_trial_config: { hashtags_info: infos(0, 2) } }),
  block('current_status_session', {
    current_status_session_config: {
      remaining_session: sessionsLeft(learner),
      suggest_packages: packagesFor(learner, language),
    },
  }),
  block('latest_topics'),
  block('moderator_suggestion'),
  block('specific_hashtags', { specific_hashtags_config: { hashtags_info: infos(2, 5) } }),
  block('hash_tag'),
  block('banner_trial_bottom'),
];

const roadmapDetail = (learner: Learner): UIBlock[] => {
  const course = ownCourse(learner);
  const road_map_detail_config = { roadmap_id: course?.id ?? null, user_level: course?.level ?? learner.record.level };
  return [block('roadmap_detail', { road_map_detail_config }), ...booked(learner)];
};

const SCREENS: Record<string, (learner: Learner, language: Language) => UIBlock[]> = {
  get_started: getStarted,
  premium: daily,
  home,
  roadmap_detail: roadmapDetail,
  roadmap_levels: (learner) => [guideBlock(learner), ...booked(learner)],
};

export const uiBlockRoutes: Routes = {
  'GET /v1.2/configurations/ui-blocks': ({ me, query, language }: Call) =>
    SCREENS[query.source ?? '']?.(me, language) ?? [],
};
