import { useStateOf } from '@/core/State';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { fetchIcons } from '@/ui/icons';
import { COLOR } from '@/ui/theme';

import { stay, voice } from '../services';
import { BarButton } from './BarButton';

// It shows when the network has gone, so it has to be here before.
fetchIcons('iconReconnect');

/** Brings the room's voices back. */
export function ReconnectButton() {
  const { t } = useTranslation();
  const isJoining = useStateOf(voice.isJoining);
  const isInRoom = useAppSelector(({ groupTalk }) => groupTalk.infoRoom !== undefined);
  return (
    <BarButton
      icon="iconReconnect"
      accessibilityLabel={t('groupTalkTab.joinRoom')}
      backgroundColor={COLOR.red[100]}
      disabled={!isInRoom}
      isLoading={isJoining}
      onPress={() => void stay.retry()}
    />
  );
}
