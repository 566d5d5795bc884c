import { replaceEqualDeep } from '@tanstack/react-query';

import type { api } from '@/core/api';
import { type Envelope, expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import { SourceUIBlock } from '@/core/model/enums';
import type { LevelRoadmap, RoadmapCourse } from '@/core/model/roadmapRecords';
import type { Hashtag, ScheduledTopic, UIBlock } from '@/core/model/topicRecords';
import { Newest } from '@/core/Newest';
import { Pages } from '@/core/paging/Pages';
import { State } from '@/core/State';

type HomeApi = Pick<(typeof api)['roadmap'], 'getLevelRoadmap' | 'getListRoadmapOfALevel'> &
  Pick<(typeof api)['topics'], 'getTopicToday' | 'getTopicTomorrow'> &
  Pick<(typeof api)['common'], 'getUiBlock' | 'getHashtag'>;

interface Neighbours {
  syncBookings: () => Promise<void>;
  tellFailure: (message: string) => void;
}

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
  private neighbours: Neighbours;
  private latest = new Latest();
  private newest: Newest[] = [];
  private loadConfig: () => Promise<boolean>;
  private loadCambridge: () => Promise<boolean>;
  private others: (() => Promise<boolean>)[];

  constructor(service: HomeApi, neighbours: Neighbours) {
    this.neighbours = neighbours;
    this.hashtags = new Pages(service.getHashtag);
    this.loadConfig = this.load(
      () => service.getUiBlock(SourceUIBlock.ROADMAP_DETAIL),
      (blocks) => ({
        roadmapDetailConfig: blocks.find(({ type }) => type === 'roadmap_detail')?.road_map_detail_config ?? null,
      }),
    );
    this.loadCambridge = this.load(
      () => service.getListRoadmapOfALevel(this.level),
      (courses) => ({ cambridge: courses.find(({ type }) => type === CAMBRIDGE) }),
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
    void this.neighbours.syncBookings();
    const loads = [this.loadCourses(isCurrent), this.loadHashtags(), ...this.others.map((load) => load())];
    const hasFailed = (await Promise.all(loads)).includes(false);
    if (isCurrent()) this.change({ hasFailed });
  };

  /** For whoever has the network back. */
  makeUp = (): void => {
    if (this.state.get().hasFailed) void this.refresh();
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

  private async loadCourses(isCurrent: () => boolean): Promise<boolean> {
    const hasConfig = await this.loadConfig();
    if (!hasConfig && isCurrent()) this.neighbours.tellFailure('Error when get roadmap detail');
    return hasConfig && (!this.level || (await this.loadCambridge()));
  }

  private async loadHashtags(): Promise<boolean> {
    await this.hashtags.refresh();
    return this.hashtags.state.get().failed !== 'first';
  }

  /** Makes a load that tells whether it went well. An older answer never replaces a newer one. */
  private load<T>(ask: () => Promise<Envelope<T>>, pick: (data: T) => Partial<HomeState>): () => Promise<boolean> {
    const newest = new Newest();
    this.newest.push(newest);
    return async () => {
      const counts = newest.ask();
      try {
        const { data } = expectSuccess(await ask());
        if (counts()) this.change(pick(data));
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
    this.state.set(replaceEqualDeep(state, { ...state, ...part }));
  }
}
