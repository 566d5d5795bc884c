import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { Id } from '@/core/model/Id';
import { openSupport } from '@/shell/support';
import { CloseButton, I18Text, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { usePopup } from '../popups/usePopup';
import { DialogCard } from './DialogCard';
import { DialogPicture } from './DialogPicture';

/** A booked trial lesson was cancelled. */
export function ScheduleCancelledView({ id }: { id: Id }) {
  const { hidePopup } = usePopup();

  useEffect(() => void api.popup.readPopUp(id).catch(() => undefined), [id]);

  return (
    <DialogCard>
      <CloseButton onPress={() => hidePopup()} style={styles.close} />
      <DialogPicture icon="trialCancelled" size={200} />
      <I18Text tx="global.trialCanceled" size="lg" weight="medium" align="center" role="heading" />
      <I18Text tx="global.trialCanceledDes" align="center" color={COLOR.gray[700]} />
      <MainButton tx="profile.purchasehistory.chat_with_tavo" onPress={() => openSupport(hidePopup)} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
});
