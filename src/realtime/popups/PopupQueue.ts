import { State } from '@/core/State';
import { wait } from '@/core/wait';

import type { PopupSource } from './popupSource';
import { type PopupItem, type PopupOperations, popupPriority } from './types';

/** What the queue knows of the screens. */
export interface PopupScreens {
  /** Nothing more important than a popup is there or on its way. */
  isFree(): boolean;
  /** From the search for a teacher to the end of the lesson. */
  isInRoom(): boolean;
  count(): number | undefined;
  /** Returns the removal. */
  onChange(listener: () => void): () => void;
}

const STARTS_AFTER_MS = 100;
const PAUSES_FOR_MS = 500;
/** A page that has not opened by then will not come. */
const WAITS_FOR_PAGE_MS = 10_000;
/** What follows a lesson is asked for when it ends; for so long the first popup waits for one that ranks higher. */
const WAITS_FOR_LESSON_MS = 1000;
/** A page that is to come last waits for all of it, but not for ever. */
const WAITS_FOR_ALL_MS = 10_000;

/** What keeps popups back besides a room: the launch, the pause after a popup, a page that one opened. */
type Hold = { by: 'launch' | 'pause' } | { by: 'page'; depth: number; hasOpened: boolean };

/** One learner's work in progress; a new one begins when the session ends, and late answers find the old one. */
const newVisit = () => ({
  isFetching: false,
  isWantedAgain: false,
  isSyncingRoom: false,
  shownIds: new Set<unknown>(),
  lesson: Promise.resolve() as Promise<unknown>,
  wholeLesson: Promise.resolve() as Promise<unknown>,
  last: [] as (() => void)[],
});

/** Orders popups and shows them one at a time. */
export class PopupQueue implements PopupOperations {
  readonly shown = new State<PopupItem | undefined>(undefined);
  /** One shows, or the next one waits for its moment. */
  readonly isBusy = new State(false);
  private source: PopupSource;
  private screens: PopupScreens;
  private waiting: readonly PopupItem[] = [];
  private hold: Hold | undefined = { by: 'launch' };
  private release: ReturnType<typeof setTimeout> | undefined;
  private check: ReturnType<typeof setTimeout> | undefined;
  private canShow: ((item: PopupItem) => boolean) | undefined;
  private visit = newVisit();

  constructor(source: PopupSource, screens: PopupScreens) {
    this.source = source;
    this.screens = screens;
    screens.onChange(this.followScreens);
    this.shown.subscribe(this.tellBusy);
  }

  get isPopupReady(): boolean {
    return !this.shown.get() && !this.hold;
  }

  /** The host that draws popups tells which ones it has a view for; the others are passed over. */
  showWith(canShow: (item: PopupItem) => boolean): () => void {
    this.canShow = canShow;
    this.tellBusy();
    void this.fetchPending();
    return () => void (this.canShow = undefined);
  }

  addPopup = (item: PopupItem): void => {
    if (this.waiting.some(({ id }) => id === item.id)) return;
    this.waiting = [...this.waiting, item].sort((one, other) => popupPriority[other.type] - popupPriority[one.type]);
    this.tellBusy();
  };

  startIfNeed = (): void => {
    if ((this.waiting.length === 0 && this.visit.last.length === 0) || this.check) return;
    this.check = setTimeout(async () => {
      await this.visit.lesson;
      this.check = undefined;
      if (this.screens.isFree()) this.showPopup();
    }, STARTS_AFTER_MS);
  };

  showPopup = (): void => {
    if (!this.isPopupReady || !this.canShow) return;
    const [next, ...others] = this.waiting.filter(this.canShow);
    this.waiting = others;
    if (!next) return void this.openLastPage();
    console.debug('[POPUP] SHOW', next.type);
    this.visit.shownIds.add(next.id);
    this.shown.set(next);
  };

  hidePopup = (next = true): void => {
    console.debug('[POPUP] HIDE', next ? 'AND NEXT' : 'FOR A PAGE');
    this.shown.set(undefined);
    if (next) this.holdFor(PAUSES_FOR_MS, { by: 'pause' });
    else this.holdFor(WAITS_FOR_PAGE_MS, { by: 'page', depth: this.screens.count() ?? 0, hasOpened: false });
  };

  openAfterwards = (open: () => void): void => {
    this.visit.last.push(open);
    this.startIfNeed();
  };

  readyToShow = (): void => {
    if (this.hold?.by === 'launch') this.hold = undefined;
  };

  checkNeedRateMod = async (roomId: string): Promise<void> => {
    await this.awaitLesson(this.collect(this.source.rating(roomId)));
    this.startIfNeed();
  };

  syncPopupRoom = async (roomId: string): Promise<void> => {
    const { visit } = this;
    if (visit.isSyncingRoom) return;
    visit.isSyncingRoom = true;
    await this.awaitLesson(Promise.all([this.collect(this.source.lessonSummary(roomId)), this.fetchPending()]));
    visit.isSyncingRoom = false;
    this.startIfNeed();
  };

  /** One request at a time; what is asked for meanwhile is fetched after it, or an event's popup could be missed. */
  fetchPending = async (): Promise<void> => {
    const { visit } = this;
    visit.isWantedAgain = true;
    if (visit.isFetching) return;
    visit.isFetching = true;
    while (visit.isWantedAgain && visit === this.visit) {
      visit.isWantedAgain = false;
      // A shown popup stays in the service's list until its read mark has arrived there.
      await this.collect(this.source.pending(), ({ id }) => !visit.shownIds.has(id));
    }
    visit.isFetching = false;
    this.startIfNeed();
  };

  /** The learner is gone, and everything of theirs; the next one's popups may come. */
  clear = (): void => {
    this.visit = newVisit();
    this.waiting = [];
    this.hold = undefined;
    clearTimeout(this.release);
    this.shown.set(undefined);
    this.tellBusy();
  };

  private tellBusy = (): void =>
    this.isBusy.set(this.shown.get() !== undefined || this.waiting.some((item) => this.canShow?.(item)));

  /** A failed request leaves the queue as it is. */
  private async collect(request: Promise<PopupItem[]>, isWanted: (item: PopupItem) => boolean = () => true) {
    const { visit } = this;
    const items = await request.catch(() => []);
    if (visit === this.visit) items.filter(isWanted).forEach(this.addPopup);
  }

  private awaitLesson(answer: Promise<unknown>): Promise<unknown> {
    const { visit } = this;
    visit.lesson = Promise.all([visit.lesson, Promise.race([answer, wait(WAITS_FOR_LESSON_MS)])]);
    visit.wholeLesson = Promise.all([visit.wholeLesson, Promise.race([answer, wait(WAITS_FOR_ALL_MS)])]);
    return answer;
  }

  /** What comes before it meanwhile asks for it again. */
  private async openLastPage(): Promise<void> {
    const { visit } = this;
    const [open] = visit.last;
    if (!open) return;
    await visit.wholeLesson;
    const isItsTurn = this.isPopupReady && this.waiting.length === 0 && this.screens.isFree();
    if (!isItsTurn || visit !== this.visit || visit.last[0] !== open) return;
    visit.last.shift();
    this.hidePopup(false);
    open();
  }

  private holdFor(time: number, hold: Hold): void {
    clearTimeout(this.release);
    this.hold = hold;
    this.release = setTimeout(() => {
      this.hold = undefined;
      this.startIfNeed();
    }, time);
  }

  /** However a page or a room is left, the popups go on. */
  private followScreens = (): void => {
    const shown = this.shown.get();
    if (shown && this.screens.isInRoom()) {
      // A call was answered over it: it comes back after the lesson.
      this.shown.set(undefined);
      this.addPopup(shown);
    }
    if (this.hold?.by !== 'page') return this.startIfNeed();
    if ((this.screens.count() ?? 0) > this.hold.depth) {
      this.hold.hasOpened = true;
      clearTimeout(this.release);
    } else if (this.hold.hasOpened) {
      this.holdFor(PAUSES_FOR_MS, { by: 'pause' });
    }
  };
}
