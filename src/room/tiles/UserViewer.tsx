import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { useRoom } from '@/realtime';
import { I18Text, Icon, RoundButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { CameraPreviewModal } from './CameraPreviewModal';
import { PersonName } from './PersonName';
import { PersonTile } from './PersonTile';
import { useOwnCamera } from './useOwnCamera';
import { useTalkingTime } from './useTalkingTime';

const SHAPE = isTablet ? 4 / 3 : 1.2;

/** The learner, whose camera is turned on and off here. With `fill` the tile takes the room that there is. */
export function UserViewer({ fill }: { fill: boolean }) {
  const { t } = useTranslation();
  const { room } = useRoom();
  const userId = useUserInfo()?.id;
  const me = room?.members.find(({ id }) => id === userId);
  const { camera, state, isAllowed } = useOwnCamera(me);
  useTalkingTime(room?.id);
  const isOn = state === 'on';
  return (
    <>
      <PersonTile
        person={me}
        uid={0}
        isSeen={isOn}
        shape={fill ? undefined : SHAPE}
        sign={isAllowed ? <CameraSign /> : undefined}
        foot={<PersonName person={me} uid={0} />}
        corner={
          isOn && (
            <RoundButton
              icon="cameraOff"
              accessibilityLabel={t('roomTalk.closeCamera')}
              onPress={camera.turnOff}
              size={20}
              color={COLOR.white}
              diameter={32}
              backgroundColor="rgba(0, 0, 0, 0.5)"
            />
          )
        }
        label={t('roomTalk.openCamera')}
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
