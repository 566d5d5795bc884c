/*
 * Shows the learner's own tile and links it to the camera. A press on the tile offers the camera,
 * the sheet beside it shows the preview and takes the answer, and only an accepted camera puts the
 * picture on the tile. The button in the corner turns it off again.
 */
import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { VideoView } from '@/platform/media';
import { useRoom } from '@/realtime';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { AudioIndicatorView } from './AudioIndicatorView';
import { CameraOffButton } from './CameraOffButton';
import { CameraPreviewModal } from './CameraPreviewModal';
import { PersonName } from './PersonName';
import { PersonTile } from './PersonTile';
import { useOwnCamera } from './useOwnCamera';
import { useTalkingTime } from './useTalkingTime';

interface UserViewerProps {
  /** Takes the room that there is; otherwise it keeps the shape of a camera's picture. */
  fill: boolean;
}

/** The learner, whose camera is turned on and off here. */
export function UserViewer({ fill }: UserViewerProps) {
  const { t } = useTranslation();
  const { room } = useRoom();
  const userId = useUserInfo()?.id;
  // Undefined until both the room and the user are known and the learner is among the members; the
  // tile is then drawn without a name.
  const me = room?.members.find(({ id }) => id === userId);
  const { camera, state, isAllowed } = useOwnCamera(me);
  useTalkingTime(room?.id);
  // A preview does not count: the tile keeps its sign while the sheet shows the picture. Once on,
  // the tile itself takes no press, and the corner button closes the camera.
  const isOn = state === 'on';
  return (
    <>
      <PersonTile
        person={me}
        picture={isOn && <VideoView uid={0} accessibilityLabel={me?.name} />}
        shape={fill ? undefined : 4 / 3}
        sign={isAllowed ? <CameraSign /> : undefined}
        foot={<PersonName person={me} voice={<AudioIndicatorView uid={0} />} />}
        corner={isOn && <CameraOffButton onPress={camera.turnOff} />}
        label={`Camera, ${me?.name}: ${t('roomTalk.openCamera')}`}
        onPress={isAllowed && !isOn ? () => void camera.offer() : undefined}
      />
      <CameraPreviewModal camera={camera} />
    </>
  );
}

/** The word is the same in every language. */
const CameraSign = () => (
  <View style={styles.sign}>
    <Icon icon="camera" color={COLOR.primary[500]} />
    <I18Text text="Camera" size="xs" color={COLOR.primary[500]} />
  </View>
);

const styles = StyleSheet.create({
  sign: { alignItems: 'center', gap: 2 },
});
