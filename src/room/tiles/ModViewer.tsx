import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { VideoView } from '@/platform/media';
import { useRoom, useRoomCamera } from '@/realtime';
import { Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { AudioIndicatorView } from './AudioIndicatorView';
import { ComingSign } from './ComingSign';
import { PersonName } from './PersonName';
import { PersonTile } from './PersonTile';
import { RoomFavoriteModButton } from './RoomFavoriteModButton';
import { WaitingModTextAnimationView } from './WaitingModTextAnimationView';

interface ModViewerProps {
  /** Takes the room that there is; otherwise it keeps the shape of a camera's picture. */
  fill: boolean;
  onPress: () => void;
}

/** The teacher, as soon as one has come. */
export function ModViewer({ fill, onPress }: ModViewerProps) {
  const { t } = useTranslation();
  const teacher = useRoom().room?.moderator;
  const { userIdsEnabledCamera } = useRoomCamera();
  const isSeen = teacher !== undefined && userIdsEnabledCamera.includes(teacher.id);
  return (
    <PersonTile
      person={teacher}
      sign={!teacher && <ComingSign />}
      picture={isSeen && <VideoView uid={teacher.id} accessibilityLabel={teacher.name} />}
      shape={fill ? undefined : 4 / 3}
      foot={
        teacher ? (
          <PersonName person={teacher} voice={<AudioIndicatorView uid={teacher.id} />}>
            <Icon icon="threedot" size={20} color={COLOR.white} style={styles.more} />
          </PersonName>
        ) : (
          <WaitingModTextAnimationView />
        )
      }
      corner={<RoomFavoriteModButton />}
      label={`${teacher?.name}, ${t('modInfo.info')}`}
      onPress={teacher && onPress}
    />
  );
}

const styles = StyleSheet.create({
  // Turned, its dots stand in the middle of much room that the name can use.
  more: { transform: [{ rotate: '90deg' }], marginHorizontal: -6 },
});
