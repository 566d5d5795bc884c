import { useTranslation } from '@/i18n';

import { BarButton } from './BarButton';
import { showHands, useRaiseHand } from './useRaiseHand';

interface HandButtonProps {
  leads: boolean;
  count: number;
  disabled: boolean;
}

/** Asks to speak. Who leads the room sees who does. */
export function HandButton({ leads, count, disabled }: HandButtonProps) {
  const { t } = useTranslation();
  const { isBusy, run } = useRaiseHand();
  return (
    <BarButton
      icon="handsUpIcon"
      accessibilityLabel={t('roomTalk.raiseHand')}
      count={count}
      disabled={disabled}
      isLoading={isBusy}
      onPress={leads ? showHands : () => void run()}
    />
  );
}
