import type { api } from '@/core/api';
import { type Envelope, expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { SourceUIBlock } from '@/core/model/enums';
import type { LevelRoadmap, RoadmapCourse } from '@/core/model/roadmapRecords';
import type { Hashtag, ScheduledTopic, UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { Pages } from '@/core/paging/Pages';
import { reuseParts } from '@/core/reuseParts';
import { State } from '@/core/State';

type HomeApi = Pick<(typeof api)['roadmap'], 'getLevelRoadmap' | 'getListRoadmapOfALevel'> &
  Pick<(typeof api)['topics'], 'getTopicToday' | 'getTopicTomorrow'> &
  Pick<(typeof api)['common'], 'getUiBlock' | 'getHashtag'>;

/** What is missing has not come yet. */
interface HomeState {
  /** Of the level road, in the service's order. */
  levels?: readonly LevelRoadmap[];
  /** For lessons with a teacher, at the learner's level. */
  topicTodays?: readonly ScheduledTopic[];
  topicTomorrow?: readonly ScheduledTopic[];
  uiBlockDaily?: readonly UIBlock[];
  /** The learner's own course; null for whoever has none. */
  roadmapDetailConfig?: UIBlock['road_map_detail_config'] | null;
  /** That of the learner's level, if it has one. */
  cambridge?: RoadmapCourse;
  /** Something could not be had, and nothing is on its way any more. */
  hasFailed: boolean;
}

const EMPTY: HomeState = { hasFailed: false };

const CAMBRIDGE = 2;

/** Whatever the home shows. What could not be loaded leaves everything as it was. */
export class Home {
  readonly state = new State(EMPTY);
  readonly hashtags: Pages<Hashtag>;
  private syncBookings: () => Promise<void>;
  private latest = new Latest();
  private newest: Newest[] = [];
  private loadConfig: () => Promise<boolean>;
  private loadCambridge: (level: number) => Promise<boolean>;
  private others: (() => Promise<boolean>)[];

  constructor(service: HomeApi, syncBookings: () => Promise<void>) {
    this.syncBookings = syncBookings;
    this.hashtags = new Pages(service.getHashtag);
    this.loadConfig = this.load(
      () => service.getUiBlock(SourceUIBlock.ROADMAP_DETAIL),
      (blocks) => ({
        roadmapDetailConfig: blocks.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config ?? null,
      }),
    );
    this.loadCambridge = this.load(service.getListRoadmapOfALevel, (courses, level) =>
      // Meanwhile the learner may have reached another one.
      level === this.level ? { cambridge: courses.find(({ type }) => type === CAMBRIDGE) } : {},
    );
    this.others = [
      this.load(service.getLevelRoadmap, (levels) => ({ levels })),
      this.load(service.getTopicToday, (topics) => ({ topicTodays: topics?.same_level ?? [] })),
      this.load(service.getTopicTomorrow, (topicTomorrow) => ({ topicTomorrow })),
      this.load(
        () => service.getUiBlock(SourceUIBlock.PREMIUM),
        (uiBlockDaily) => ({ uiBlockDaily }),
      ),
    ];
  }

  /** Everything anew, all at once. */
  refresh = async (): Promise<void> => {
    const isCurrent = this.latest.ask();
    this.change({ hasFailed: false });
    void this.syncBookings();
    // As many as are shown: whoever looks through them stays at the same one.
    void this.hashtags.reload();
    const loads = [this.loadCourses(), ...this.others.map((load) => load())];
    const hasFailed = (await Promise.all(loads)).includes(false);
    if (isCurrent()) this.change({ hasFailed });
  };

  /** For whoever has the network back. */
  makeUp = (): void => {
    if (this.state.get().hasFailed || this.hashtags.state.get().failed) void this.refresh();
  };

  /** For the end of a session, and of the home. */
  clear = (): void => {
    this.latest.withdraw();
    this.newest.forEach((newest) => newest.withdraw());
    this.hashtags.clear();
    this.state.set(EMPTY);
  };

  private get level() {
    return this.state.get().roadmapDetailConfig?.user_level;
  }

  private async loadCourses(): Promise<boolean> {
    const hasConfig = await this.loadConfig();
    return hasConfig && (!this.level || (await this.loadCambridge(this.level)));
  }

  /** Makes a load that tells whether it went well. An older answer never replaces a newer one. */
  private load<T, Question = void>(
    ask: (question: Question) => Promise<Envelope<T>>,
    pick: (data: T, question: Question) => Partial<HomeState>,
  ): (question: Question) => Promise<boolean> {
    const newest = new Newest();
    this.newest.push(newest);
    return async (question) => {
      const counts = newest.ask();
      try {
        const { data } = expectSuccess(await ask(question));
        if (counts()) this.change(pick(data, question));
        return true;
      } catch (error) {
        console.warn('[HOME]', error);
        return false;
      }
    };
  }

  /** What comes unchanged keeps its identity, so that only news are drawn. */
  private change(part: Partial<HomeState>): void {
    const state = this.state.get();
    this.state.set(reuseParts(state, { ...state, ...part }));
  }
}
