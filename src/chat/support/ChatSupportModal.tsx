/*
 * Shows the support chat in a sheet, with a header that depends on the app's configuration: a call
 * button if there is a support number, otherwise a title. The icons are requested as soon as the
 * module loads, not when the sheet opens.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { $alert } from '@/core/notices';
import { useAppConfiguration } from '@/core/store/accessors';
import { useIsGlobalUnfinishPurchaseCourse } from '@/core/store/segments';
import { useTranslation } from '@/i18n';
import { openLink } from '@/platform/links';
import { TrackingService } from '@/shell/tracking';
import { BottomSheet, CloseButton, Divider, I18Text, PillButton, useShownSheet } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';

import { ChatWithSupport } from './ChatWithSupport';

// Also who has lost the network may want help.
fetchIcons('close', 'gtPhone', 'icFile', 'send', 'sendDisable', 'iconTime', 'icWarning', 'icCheckSmall', 'arrowDown');

interface ChatSupportModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** The chat with the Tavo team, in a sheet over whatever is open, and the way to call them. */
export default function ChatSupportModal({ visible, onDismiss }: ChatSupportModalProps) {
  const { t } = useTranslation();
  const { SUPPORT_PHONE } = useAppConfiguration();
  const isGlobal = useIsGlobalUnfinishPurchaseCourse();
  const sheet = useShownSheet(visible);
  // Logs openings, not mounts: while `visible` is false, nothing is sent.
  useEffect(() => {
    if (visible) void TrackingService.logMKT('Chat_support', isGlobal);
  }, [visible, isGlobal]);

  // Reached only from the button that is drawn when there is a number, so the `?.` below satisfies
  // the type and no call goes out without one.
  const call = async () => {
    // Spaces are taken out for the link alone: '12 34 56' becomes `tel:123456`, while the alert
    // shows the number as configured, which is easier to read and copy by hand.
    const isCalling = await openLink(`tel:${SUPPORT_PHONE?.replaceAll(' ', '')}`);
    // On a tablet, for instance: another phone can dial it.
    if (!isCalling) $alert.show(t('chat.support_call_now'), SUPPORT_PHONE);
  };
  return (
    <BottomSheet ref={sheet} height={0.9} pulledBy="handle" label={t('menu.support')} onDismiss={onDismiss}>
      <View style={styles.header}>
        {SUPPORT_PHONE ? (
          <PillButton look="tinted" icon="gtPhone" tintsIcon tx="chat.support_call_now" onPress={() => void call()} />
        ) : (
          <I18Text tx="menu.support" role="heading" weight="medium" size="md" />
        )}
        <CloseButton onPress={() => sheet.current?.dismiss()} />
      </View>
      <Divider />
      <ChatWithSupport />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACE.page,
    paddingBottom: 12,
  },
});
