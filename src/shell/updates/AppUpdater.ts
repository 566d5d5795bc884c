import { Config } from '@/core/config';
import { isFirstRun } from '@/core/firstRun';
import { messageOf } from '@/core/http';
import { $toash } from '@/core/notices';
import { wait } from '@/core/wait';
import { $t } from '@/i18n';
import { getTimeOfFirstOpenApp, saveLastUpdateInfo } from '@/platform/storage';
import type { Updates } from '@/platform/updates';
import { TavoTrackingEventName, track, TrackingService } from '@/shell/tracking';

export interface UpdaterOptions {
  updateOnStartup?: boolean;
  minRefreshSeconds?: number;
  showDebugInConsole?: boolean;
  throwUpdateErrors?: boolean;
}

const HOUR_MS = 3_600_000;
const PAUSES_FOR_MS = 2000;
const REFRESH_SECONDS = 300;

const nowInSeconds = (): number => Math.floor(Date.now() / 1000);

/** Keeps the app's scripts new: silently for everybody, by asking first for those who try a release out. */
export class AppUpdater {
  private updates: Updates;
  private isStaging: boolean;
  private isFirstRun: boolean;
  private lastCheck = 0;
  private fetching: Promise<boolean> | undefined;
  private isTalkative = false;
  readonly journal: string[] = [];

  constructor(updates: Updates, options = { isStaging: Config.IS_STAGING, isFirstRun }) {
    this.updates = updates;
    this.isStaging = options.isStaging;
    this.isFirstRun = options.isFirstRun;
  }

  /** Checks now, and again whenever an update turns out to be critical. Returns the end. */
  start({ updateOnStartup = true, showDebugInConsole = false, ...options }: UpdaterOptions): () => void {
    this.isTalkative = showDebugInConsole;
    let known = '';
    const step = () => {
      const { isPending } = this.updates.state();
      const isCritical = this.isCritical();
      if (known === `${isPending} ${isCritical}`) return;
      known = `${isPending} ${isCritical}`;
      if (isPending) return;
      if (isCritical) void this.fetchUpdateAsync();
      else if (updateOnStartup) void this.check(options);
    };
    const stop = this.updates.listen(step);
    step();
    return stop;
  }

  /** The app came back to the foreground. */
  resume({ minRefreshSeconds = REFRESH_SECONDS, ...options }: UpdaterOptions): void {
    if (nowInSeconds() - this.lastCheck > minRefreshSeconds) void this.check(options);
    else this.note('Skip check, within refresh time');
  }

  /** Offers an update to the learner. True when there was one to offer. */
  doUpdateIfAvailableWithNoti = async ({ throwUpdateErrors = false }: UpdaterOptions = {}): Promise<boolean> => {
    try {
      if (await this.isAvailable()) {
        await wait(PAUSES_FOR_MS);
        this.ask('Tavo Update', $t('appUpdate.updateRequest'), () => void this.fetchUpdateAsync());
        return true;
      }
      if (throwUpdateErrors) $toash.show({ type: 'update', text1: 'Tavo', text2: $t('profile.check_none_update') });
    } catch (error) {
      this.note(messageOf(error));
    }
    return false;
  };

  /** Fetches an update without a word; it takes effect at the next launch. */
  doUpdateIfAvailableUpdateUnderground = async (): Promise<boolean> => {
    try {
      if (!(await this.isAvailable())) return false;
      await wait(PAUSES_FOR_MS);
      await this.fetch({ isSilent: true });
      return true;
    } catch (error) {
      this.failed(error);
      return false;
    }
  };

  /** Fetches an update before the learner's eyes and offers the restart. */
  fetchUpdateAsync = async (): Promise<void> => {
    const text2 = $t('appUpdate.updateProgress');
    $toash.show({ type: 'update', text1: 'Tavo', text2, autoHide: false, props: { progress: true } });
    try {
      const isNew = await this.fetch({ isSilent: false });
      $toash.hide();
      if (isNew) this.offerRestart();
    } catch (error) {
      $toash.show({ type: 'update', text1: 'Tavo Update', text2: `Error: ${messageOf(error)}`, autoHide: false });
      this.failed(error);
    }
  };

  private check(options: UpdaterOptions): Promise<boolean> {
    return this.isStaging ? this.doUpdateIfAvailableWithNoti(options) : this.doUpdateIfAvailableUpdateUnderground();
  }

  private async isAvailable(): Promise<boolean> {
    this.lastCheck = nowInSeconds();
    const isAvailable = await this.updates.check(Config.UPDATE_MANIFEST_URL);
    await wait(PAUSES_FOR_MS);
    return isAvailable;
  }

  private isCritical(): boolean {
    const { running, available } = this.updates.state();
    return (available?.criticalIndex ?? 0) > (running?.criticalIndex ?? 0);
  }

  /** True when what came is new. Whoever asks while a fetch is under way joins it. */
  private fetch(how: { isSilent: boolean }): Promise<boolean> {
    this.fetching ??= this.load(how).finally(() => {
      this.fetching = undefined;
    });
    return this.fetching;
  }

  /** An update that the learner sees coming is reported as it starts, a silent one once it is there. */
  private async load({ isSilent }: { isSilent: boolean }): Promise<boolean> {
    const report = () => void TrackingService.logMKT('user_app_update', false);
    if (!isSilent) report();
    const { isNew, manifest } = await this.updates.fetch();
    if (isSilent) report();
    saveLastUpdateInfo(manifest?.id ?? '', manifest?.createdAt ?? '');
    if (isNew) track(TavoTrackingEventName.UPDATE_SUCCESS, { id: manifest?.id });
    return isNew;
  }

  /** Who has only just met the app is not disturbed. */
  private offerRestart(): void {
    if (!this.isFirstRun) this.ask('Tavo', $t('appUpdate.updateSuccess'), this.updates.reload);
    else if (Date.now() - getTimeOfFirstOpenApp() >= 3 * HOUR_MS) this.updates.reload();
  }

  private ask(text1: string, text2: string, onAccept: () => void): void {
    $toash.show({ type: 'updateRequest', text1, text2, autoHide: false, props: { onAccept, onReject: $toash.hide } });
  }

  private failed(error: unknown): void {
    this.note(messageOf(error));
    track(TavoTrackingEventName.UPDATE_FAILURE, { msg: messageOf(error) });
  }

  private note(line: string): void {
    this.journal.push(line);
    if (this.isTalkative) console.warn('[UPDATE]', line);
  }
}
