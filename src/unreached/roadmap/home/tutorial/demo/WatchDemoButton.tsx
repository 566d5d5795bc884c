import { useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Latest } from '@/core/Latest';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { files } from '@/platform/files';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { PillButton, SheetIsOpen } from '@/ui';

import type { DemoLevel } from './roomDemoInfos';
import { useRoomDemoFiles } from './useRoomDemoFiles';

interface WatchDemoButtonProps {
  type: DemoLevel;
  isNative?: boolean;
  /** The class is about to play. */
  onPress?: () => void;
}

const tellFailure = (): void => $notifier.error($t('internet.unknown-error'));

/** Fetches a demo class and plays it, unless the learner has closed the sheet meanwhile. */
export function WatchDemoButton({ type, isNative = false, onPress }: WatchDemoButtonProps) {
  const { action, progress, modFileName, userFileName, onDownloadFiles, getTopicInfo } = useRoomDemoFiles(
    type,
    isNative,
    tellFailure,
  );
  const isOpen = useContext(SheetIsOpen);
  const [wish] = useState(() => new Latest());
  useEffect(() => () => wish.withdraw(), [wish, isOpen]);

  const { run } = useTask(async () => {
    const isWanted = wish.ask();
    // Also where they were seen a while ago: the device may have made room since.
    if (!(await onDownloadFiles())) return;
    const [modURL, userURL] = await Promise.all([files.addressOf(modFileName), files.addressOf(userFileName)]);
    if (!isWanted()) return;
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
