import { StyleSheet } from 'react-native';

import { VideoView } from '@/platform/media';
import { useRoom, useRoomCamera } from '@/realtime';
import { I18Text, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface ModViewerProps {
  /** Takes the room that there is; otherwise it keeps the shape of a camera's picture. */
  fill: boolean;
  onPress: () => void;
}

/** Under construction: the teacher. */
export function ModViewer({ onPress }: ModViewerProps) {
  const { room } = useRoom();
  const { userIdsEnabledCamera } = useRoomCamera();
  const teacher = room?.moderator;
  return (
    <Touch role="button" aria-label={teacher?.name} onPress={onPress} style={styles.tile}>
      {teacher && userIdsEnabledCamera.includes(teacher.id) && <VideoView uid={teacher.id} />}
      <I18Text text={teacher?.name} color={COLOR.white} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: 16, overflow: 'hidden', backgroundColor: COLOR.gray[800] },
});
