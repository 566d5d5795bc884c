import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { files } from '@/platform/files';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { PillButton } from '@/ui';

import type { DemoLevel } from './roomDemoInfos';
import { useRoomDemoFiles } from './useRoomDemoFiles';

interface WatchDemoButtonProps {
  type: DemoLevel;
  isNative?: boolean;
  /** The class is about to play. */
  onPress?: () => void;
}

function tellFailure(error: unknown): void {
  console.warn('[DEMO]', error);
  $notifier.error($t('internet.unknown-error'));
}

/** Fetches a demo class and plays it, unless the learner has left the button meanwhile. */
export function WatchDemoButton({ type, isNative = false, onPress }: WatchDemoButtonProps) {
  const { action, progress, modFileName, userFileName, onDownloadFiles, getTopicInfo } = useRoomDemoFiles(
    type,
    isNative,
  );
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  const { run } = useTask(async () => {
    if (action === 'needDownload') await onDownloadFiles();
    const [modURL, userURL] = await Promise.all([files.addressOf(modFileName), files.addressOf(userFileName)]);
    if (!isShown.current) return;
    onPress?.();
    if ($router.current()?.name === 'RoomDemo') return;
    void TrackingService.marketing(TrackingEvents.Engage_democlass_click);
    $router.push('RoomDemo', { modURL, userURL, ...getTopicInfo() });
  }, tellFailure);

  const isComing = action === 'downloading';
  return (
    <PillButton
      {...(isComing ? { label: `${Math.ceil(progress * 100)}%` } : { tx: 'common.watch' })}
      disabled={isComing}
      onPress={() => void run()}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  /** The percentage takes no more room than the word. */
  button: { minWidth: 84 },
});
