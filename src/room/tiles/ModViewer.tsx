import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { VideoView } from '@/platform/media';
import { useRoom, useRoomCamera } from '@/realtime';
import { Icon } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { Pulse } from '@/ui/motion/Pulse';
import { COLOR } from '@/ui/theme';

import { AudioIndicatorView } from './AudioIndicatorView';
import { PersonName } from './PersonName';
import { PersonTile } from './PersonTile';
import { RoomFavoriteModButton } from './RoomFavoriteModButton';
import { WaitingModTextAnimationView } from './WaitingModTextAnimationView';

interface ModViewerProps {
  /** Takes the room that there is; otherwise it keeps the shape of a camera's picture. */
  fill: boolean;
  onPress: () => void;
}

/** In the place of a face that is on its way. */
const ComingSign = () => (
  <View style={styles.disc}>
    <Pulse size={DISC} color={COLOR.primary[500]} />
  </View>
);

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

const DISC = isTablet ? 80 : 56;

const styles = StyleSheet.create({
  disc: { borderRadius: DISC / 2, backgroundColor: `${COLOR.primary[500]}33` },
  // Turned, its dots stand in the middle of much room that the name can use.
  more: { transform: [{ rotate: '90deg' }], marginHorizontal: -6 },
});
