import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { Id } from '@/core/model/Id';
import { useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { usePopup } from '../popups/usePopup';
import { DialogButton } from './DialogButton';
import { DialogCard } from './DialogCard';

interface ScheduleCancelledViewProps {
  id: Id;
  /** The sheet with the support chat, which `app/` hands in. */
  ChatSupportModal: ComponentType<{ visible: boolean; onDismiss: () => void }>;
}

/** A booked trial lesson was cancelled. */
export function ScheduleCancelledView({ id, ChatSupportModal }: ScheduleCancelledViewProps) {
  const { t } = useTranslation();
  const { hidePopup } = usePopup();
  const [isChatOpen, setChatOpen] = useState(false);

  useEffect(() => void api.popup.readPopUp(id).catch(() => undefined), [id]);

  const leaveChat = () => {
    setChatOpen(false);
    hidePopup();
  };
  return (
    <DialogCard>
      <Icon
        icon="close"
        size={24}
        accessibilityLabel={t('common.action_close')}
        onPress={() => hidePopup()}
        containerStyle={styles.close}
      />
      <Icon icon="trialCancelled" size={200} />
      <I18Text tx="global.trialCanceled" size="lg" weight="medium" align="center" role="heading" />
      <I18Text tx="global.trialCanceledDes" align="center" color={COLOR.gray[700]} />
      <DialogButton
        tx="profile.purchasehistory.chat_with_tavo"
        backgroundColor={COLOR.primary[500]}
        onPress={() => setChatOpen(true)}
      />
      <ChatSupportModal visible={isChatOpen} onDismiss={leaveChat} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
});
