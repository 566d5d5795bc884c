import type { api } from '@/core/api';
import { type Envelope, expectSuccess } from '@/core/http';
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
  /** Tells whether it went well. */
  syncBookings: () => Promise<boolean>;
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
  private newestCourses = new Newest();
  private newestBlocks = new Newest();
  private newestDetail = new Newest();
  /** The course that was asked for last. */
  private wanted?: Id;
  /** The next level's course, while it is on its way. */
  private following?: Id;
  /** The course that came last. */
  private latest?: RoadmapInfo;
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

  /** For a pull on the list: the courses, and whatever else could not be had. */
  refresh = (): Promise<void> => (this.hasFailed ? this.reload() : this.onFetchLevelRoadmap());

  onFetchLevelRoadmap = async (): Promise<void> => {
    const counts = this.newestCourses.ask();
    const roadmapLevels = await this.tried(this.service.getListRoadmapOfALevel(null));
    if (roadmapLevels && counts()) this.change({ roadmapLevels });
  };

  /** The course on show, and what the service puts above it: also which course a learner sees who has chosen none. */
  fetchUIBlock = async (): Promise<void> => {
    void this.neighbours.syncBookings().then((isDone) => (this.hasFailed ||= !isDone));
    const { choice } = this;
    const loaded = choice && this.onFetchRoadmap(choice);
    const counts = this.newestBlocks.ask();
    const dailyBlocks = await this.tried(this.service.getRoadmapUIBlock(SourceUIBlock.ROADMAP_DETAIL));
    if (dailyBlocks && counts()) {
      this.change({ dailyBlocks });
      const config = dailyBlocks.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config;
      // Meanwhile the learner may have chosen one, or the next level's may have come.
      if (config?.roadmap_id && !choice && !this.choice) await this.onFetchRoadmap(config.roadmap_id);
    }
    await loaded;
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
    this.newestCourses.withdraw();
    this.newestBlocks.withdraw();
    this.newestDetail.withdraw();
    this.hasFailed = false;
    this.wanted = undefined;
    this.following = undefined;
    this.latest = undefined;
    this.state.set(EMPTY);
  };

  private get choice(): Id | undefined {
    return this.following ?? this.state.get().currentGeneralRoadmap?.id;
  }

  /** The chosen course stays on show while it loads anew. Any other one gives way at once. */
  private async onFetchRoadmap(id: Id): Promise<void> {
    const { currentGeneralRoadmap: chosen } = this.state.get();
    if (id !== this.wanted) this.newestDetail.withdraw();
    if (id !== this.wanted || id !== chosen?.id) this.change({ currentRoadmap: undefined });
    this.wanted = id;
    const counts = this.newestDetail.ask();
    const currentRoadmap = await this.tried(this.service.getRoadmapDetail(id));
    if (!currentRoadmap) return this.putBack(id);
    if (!counts()) return;
    this.latest = currentRoadmap;
    this.neighbours.noteTeachers(currentRoadmap);
    this.change({ currentRoadmap });
    if (id !== this.following) return;
    this.following = undefined;
    this.change({ currentGeneralRoadmap: undefined });
  }

  /** It was only to come anew: better as it was than not at all. */
  private putBack(id: Id): void {
    const isMissing = id === this.wanted && !this.state.get().currentRoadmap;
    if (isMissing && id === this.latest?.id) this.change({ currentRoadmap: this.latest });
  }

  private async tried<T>(answer: Promise<Envelope<T>>): Promise<T | undefined> {
    try {
      const { data } = expectSuccess(await answer);
      if (data === undefined) throw new Error('An empty reply');
      return data;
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
