import type { RoadmapInfo, RoadmapStage, RoadmapTopic } from '@/core/model/roadmapRecords';

export type RoadmapTopicStatus = 'done' | 'current' | 'next';

export interface TopicRow {
  kind: 'topic';
  key: string;
  /** Position in the course, from 0. */
  index: number;
  status: RoadmapTopicStatus;
  topic: RoadmapTopic;
}

export type RoadmapRow =
  | { kind: 'header' | 'progress'; key: string; stage: RoadmapStage }
  | TopicRow
  | { kind: 'skip_level' | 'next_level'; key: string };

/** No action at all: the topic is above the learner's level. */
export const isLocked = ({ dropdown_buttons }: Pick<RoadmapTopic, 'dropdown_buttons'>): boolean =>
  dropdown_buttons?.length === 0;

function statusOf(topic: RoadmapTopic, index: number, current: number): RoadmapTopicStatus {
  if (isLocked(topic)) return 'next';
  if (index < current || topic.room_id) return 'done';
  return index === current ? 'current' : 'next';
}

/** The lowest of the numbered stages takes the topics that belong to none. */
function fallbackOf(stages: readonly RoadmapStage[]): RoadmapStage | undefined {
  const numbered = stages.filter(({ stage }) => Number.isInteger(stage) && stage >= 0);
  return numbered.toSorted((one, other) => one.stage - other.stage)[0] ?? stages[0];
}

interface Section {
  stage?: RoadmapStage;
  topics: TopicRow[];
}

/** In the order of their first topics. Stages of the same name are one. */
function sectionsOf({ id, stages, topics, current_step }: RoadmapInfo): Section[] {
  const byStage = new Map(stages.map((stage) => [stage.stage, stage]));
  const fallback = fallbackOf(stages);
  const sections = new Map<string | undefined, Section>();
  topics.forEach((topic, index) => {
    const stage = byStage.get(topic.stage) ?? fallback;
    const section = sections.get(stage?.name) ?? { stage, topics: [] };
    sections.set(stage?.name, section);
    const status = statusOf(topic, index, current_step);
    section.topics.push({ kind: 'topic', key: `${id}-${index}-${topic.topic_id}`, index, status, topic });
  });
  return [...sections.values()];
}

/** A course as one list: each stage with its objectives and topics, and what comes after the last one. */
export function rowsOf(roadmap: RoadmapInfo): RoadmapRow[] {
  const { id, skip_level_info, next_roadmap } = roadmap;
  const band = (stage: RoadmapStage): RoadmapRow[] =>
    (['header', 'progress'] as const).map((kind) => ({ kind, key: `${id}-${kind}-${stage.name}`, stage }));
  const rows = sectionsOf(roadmap).flatMap(({ stage, topics }) => [...(stage ? band(stage) : []), ...topics]);
  const end = skip_level_info ? 'skip_level' : next_roadmap && 'next_level';
  if (end) rows.push({ kind: end, key: `${id}-${end}` });
  return rows;
}

interface Place {
  index: number;
  /** 0 at the top of the view, 0.5 in its middle. */
  viewPosition: number;
}

/** Where the list is to stand: at the learner's topic, or at the band above it if that topic opens a stage. */
export function currentPlace(rows: readonly RoadmapRow[], current: number): Place {
  const index = rows.findIndex((row) => row.kind === 'topic' && row.index === current);
  if (index < 0) return { index: 0, viewPosition: 0 };
  return rows[index - 1]?.kind === 'progress' ? { index: index - 2, viewPosition: 0 } : { index, viewPosition: 0.5 };
}
