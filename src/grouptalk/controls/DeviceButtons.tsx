import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { fetchIcons } from '@/ui/icons';
import { COLOR } from '@/ui/theme';

import { voice } from '../services';
import { BarButton } from './BarButton';

// They can change without a network, so all of them have to be here before.
fetchIcons('icMicrophone', 'icMicroMuted', 'cameraOn', 'icCameraOff');

const fillOf = (isOpen: boolean) => (isOpen ? COLOR.bluer[100] : COLOR.red[100]);

/** Without the room's voices they have nothing to switch. */
interface DeviceButtonProps {
  disabled: boolean;
}

export function MicrophoneButton({ disabled }: DeviceButtonProps) {
  const { t } = useTranslation();
  const isMuted = useStateOf(voice.isMuted);
  return (
    <BarButton
      icon={isMuted ? 'icMicroMuted' : 'icMicrophone'}
      accessibilityLabel={t(isMuted ? 'room.openMicro' : 'room.closeMicro')}
      backgroundColor={fillOf(!isMuted)}
      disabled={disabled}
      onPress={() => void voice.toggleAudio(isMuted)}
    />
  );
}

export function CameraButton({ disabled }: DeviceButtonProps) {
  const { t } = useTranslation();
  const isHideVideo = useStateOf(voice.isHideVideo);
  return (
    <BarButton
      icon={isHideVideo ? 'icCameraOff' : 'cameraOn'}
      accessibilityLabel={t(isHideVideo ? 'roomTalk.openCamera' : 'roomTalk.closeCamera')}
      backgroundColor={fillOf(!isHideVideo)}
      disabled={disabled}
      onPress={() => void voice.toggleVideo(isHideVideo)}
    />
  );
}
