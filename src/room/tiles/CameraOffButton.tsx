/*
 * Draws the button that closes the learner's camera, leaving the closing itself to its caller. The
 * tile around it tells through context whether it is narrow, which shrinks the button from 32 to
 * 22.
 */
import { useContext } from 'react';

import { useTranslation } from '@/i18n';
import { RoundButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { onPicture } from './onPicture';
import { SmallTile } from './SmallTile';

export function CameraOffButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const isSmall = useContext(SmallTile);
  return (
    <RoundButton
      icon="cameraOff"
      accessibilityLabel={t('roomTalk.closeCamera')}
      onPress={onPress}
      size={isSmall ? 14 : 20}
      color={COLOR.white}
      diameter={isSmall ? 22 : 32}
      {...onPicture}
    />
  );
}
