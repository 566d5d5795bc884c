import { api } from '@/core/api';
import { expectData, expectSuccess, isUnanswered } from '@/core/http';
import { SourceUIBlock } from '@/core/model/enums';
import type { RoadmapInfo } from '@/core/model/roadmapRecords';

import { endsLater } from './endsLater';

/** The course that the learner studies, as it is now. Not everybody has one. */
async function ownCourse(): Promise<RoadmapInfo | undefined> {
  const { data: blocks } = expectSuccess(await api.common.getRoadmapUIBlock(SourceUIBlock.ROADMAP_DETAIL));
  const config = blocks.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config;
  return config?.roadmap_id ? expectData(await api.roadmap.getRoadmapDetail(config.roadmap_id)) : undefined;
}

/** Whether later lessons of the learner's own course build on this one. Fails if nobody can tell. */
export async function endsLaterOfOwn(schedule_id: number): Promise<boolean> {
  const course = await ownCourse().catch((error: unknown) => {
    // Nothing builds on a lesson of a course that the service refuses.
    if (isUnanswered(error)) throw error;
  });
  return course ? endsLater(course, schedule_id) : false;
}
