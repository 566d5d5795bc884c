import type { RoadmapCourse, RoadmapInfo, RoadmapTopic } from '../../src/core/model/records.ts';

/** How often a course is gone through to have so many lessons, and how often that lies behind its learner. */
function roundsOf(lessons: number, step: number, least: number) {
  const rounds = Math.max(1, Math.ceil(least / lessons));
  return { rounds, behind: step > 0 ? Math.floor(rounds / 2) : 0 };
}

export function longCourse(course: RoadmapCourse, least: number): RoadmapCourse {
  const { topic_count = 0, topic_current } = course;
  const { rounds, behind } = roundsOf(topic_count, topic_current ?? 0, least);
  return {
    ...course,
    topic_count: topic_count * rounds,
    ...(typeof topic_current === 'number' && { topic_current: behind * topic_count + topic_current }),
  };
}

const progressOf = ({ room_id, room_info, quiz_status, dropdown_buttons }: RoadmapTopic) => ({
  room_id,
  room_info,
  quiz_status,
  dropdown_buttons,
});

/** The same lessons again and again. A learner who has begun is in the middle, with studied ones above. */
export function longRoadmap(roadmap: RoadmapInfo, least: number): RoadmapInfo {
  const { topics, stages, current_step } = roadmap;
  const { rounds, behind } = roundsOf(topics.length, current_step, least);
  const [first, last] = [topics[0], topics.at(-1)];
  if (rounds === 1 || !first || !last) return roadmap;

  const all = Array.from({ length: rounds }, (_, round) => round);
  const ofRound =
    (round: number) =>
    (topic: RoadmapTopic): RoadmapTopic => {
      const stage = topic.stage + round * stages.length;
      if (round === behind) return { ...topic, stage };
      const isDone = round < behind;
      const progress = { ...progressOf(isDone ? first : last), quiz_id: isDone ? topic.topic_id : undefined };
      return { ...topic, ...progress, stage, topic_schedule_registrations: [] };
    };
  return {
    ...roadmap,
    current_step: behind * topics.length + current_step,
    topics: all.flatMap((round) => topics.map(ofRound(round))),
    stages: all.flatMap((round) =>
      stages.map(({ stage, name, learning_objectives, ...rest }) => ({
        ...rest,
        stage: stage + round * stages.length,
        name: `${name} ${round + 1}`,
        learning_objectives: learning_objectives.map((objective) => ({
          ...objective,
          topic_index: objective.topic_index + round * topics.length,
        })),
      })),
    ),
  };
}
