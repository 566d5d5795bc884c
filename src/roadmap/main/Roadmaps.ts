import type { api } from '@/core/api';
import { type Envelope, expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { SourceUIBlock } from '@/core/model/enums';
import type { Id } from '@/core/model/Id';
import type { RoadmapCourse, RoadmapInfo } from '@/core/model/roadmapRecords';
import type { UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { reuseParts } from '@/core/reuseParts';
import { State } from '@/core/State';

type RoadmapApi = Pick<(typeof api)['roadmap'], 'getListRoadmapOfALevel' | 'getRoadmapDetail'> &
  Pick<(typeof api)['common'], 'getRoadmapUIBlock'>;

interface Neighbours {
  syncBookings: () => Promise<void>;
  /** A course says how the learner stands to the teachers of its lessons. */
  noteTeachers: (roadmap: RoadmapInfo) => void;
}

interface RoadmapsState {
  /** The courses of all levels, in the service's order. */
  roadmapLevels: readonly RoadmapCourse[];
  /** The course that the learner has chosen. Without one, the service's choice is shown. */
  currentGeneralRoadmap?: RoadmapCourse;
  /** The course on show; missing until it has come. */
  currentRoadmap?: RoadmapInfo;
  dailyBlocks: readonly UIBlock[];
}

const EMPTY: RoadmapsState = { roadmapLevels: [], dailyBlocks: [] };

/** The learner's courses, and the one on show. What could not be loaded leaves everything as it was. */
export class Roadmaps {
  readonly state = new State(EMPTY);
  private service: RoadmapApi;
  private neighbours: Neighbours;
  private latestCourses = new Latest();
  private newestBlocks = new Newest();
  private newestDetail = new Newest();
  private loadingCourses?: Promise<void>;
  /** The course that was asked for last. */
  private wanted?: Id;
  /** The next level's course, while it is on its way. */
  private following?: Id;
  private hasFailed = false;

  constructor(service: RoadmapApi, neighbours: Neighbours) {
    this.service = service;
    this.neighbours = neighbours;
  }

  /** The list of courses, and the one on show. */
  reload = async (): Promise<void> => {
    this.hasFailed = false;
    await Promise.all([this.onFetchLevelRoadmap(), this.fetchUIBlock()]);
  };

  /** For whoever has the network back. */
  makeUp = (): void => {
    if (this.hasFailed) void this.reload();
  };

  onFetchLevelRoadmap = (): Promise<void> =>
    (this.loadingCourses ??= this.loadCourses().finally(() => (this.loadingCourses = undefined)));

  /** What the service puts above the courses, and which of them it shows to a learner who has chosen none. */
  fetchUIBlock = async (): Promise<void> => {
    void this.neighbours.syncBookings();
    const counts = this.newestBlocks.ask();
    const { data } = (await this.tried(this.service.getRoadmapUIBlock(SourceUIBlock.ROADMAP_DETAIL))) ?? {};
    if (!data || !counts()) return;
    this.change({ dailyBlocks: data });
    const config = data.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config;
    const id = this.following ?? this.state.get().currentGeneralRoadmap?.id ?? config?.roadmap_id;
    if (id) await this.onFetchRoadmap(id);
  };

  /** The learner has chosen a course: from now on each reload shows it. */
  choose = (course: RoadmapCourse): void => {
    this.following = undefined;
    this.change({ currentGeneralRoadmap: course });
    void this.onFetchRoadmap(course.id);
  };

  /**
   * The next level's course takes the place of the one on show. If it can't be had, the next reload brings it; later
   * ones show the service's choice again.
   */
  follow = (id: Id): Promise<void> => {
    this.following = id;
    return this.onFetchRoadmap(id);
  };

  /** For the end of a session, and of the tabs. */
  clear = (): void => {
    this.latestCourses.withdraw();
    this.newestBlocks.withdraw();
    this.newestDetail.withdraw();
    this.loadingCourses = undefined;
    this.wanted = undefined;
    this.following = undefined;
    this.state.set(EMPTY);
  };

  private async loadCourses(): Promise<void> {
    const isCurrent = this.latestCourses.ask();
    const reply = await this.tried(this.service.getListRoadmapOfALevel(null));
    if (reply && isCurrent()) this.change({ roadmapLevels: reply.data });
  }

  /** The chosen course stays on show while it loads anew. Any other one gives way at once. */
  private async onFetchRoadmap(id: Id): Promise<void> {
    const { currentGeneralRoadmap: chosen } = this.state.get();
    if (id !== this.wanted) this.newestDetail.withdraw();
    if (id !== this.wanted || id !== chosen?.id) this.change({ currentRoadmap: undefined });
    this.wanted = id;
    const counts = this.newestDetail.ask();
    const { data } = (await this.tried(this.service.getRoadmapDetail(id))) ?? {};
    if (!data || !counts()) return;
    this.neighbours.noteTeachers(data);
    this.change({ currentRoadmap: data });
    if (id !== this.following) return;
    this.following = undefined;
    this.change({ currentGeneralRoadmap: undefined });
  }

  private async tried<T>(answer: Promise<Envelope<T>>): Promise<Envelope<T> | undefined> {
    try {
      return expectSuccess(await answer);
    } catch (error) {
      this.hasFailed = true;
      console.warn('[ROADMAP]', error);
      return undefined;
    }
  }

  /** What comes unchanged keeps its identity, so that only news are drawn. */
  private change(part: Partial<RoadmapsState>): void {
    const state = this.state.get();
    this.state.set(reuseParts(state, { ...state, ...part }));
  }
}
