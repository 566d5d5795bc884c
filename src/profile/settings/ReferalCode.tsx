import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/config';
import { $notifier } from '@/core/notices';
import { useTranslation } from '@/i18n';
import { copyText, shareMessage } from '@/shell/share';
import { I18Text, Icon, MainButton } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK } from '@/ui/theme';

const invitation = (code: string): string => `Check out this link: ${settings.website} - Use referral code: ${code}`;

/** The learner's code, to be copied or sent. */
export function ReferalCode({ code }: { code: string }) {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  const copy = t('profile.purchasehistory.action_copy');
  return (
    <>
      <I18Text tx="referal.your_referral_code_title" role="heading" weight="bold" style={styles.heading} />
      <View style={[styles.box, isZoomed && styles.zoomed]}>
        <I18Text text={code} size="xl" weight="bold" align="center" color={INK.orange} selectable style={styles.code} />
        <Icon
          icon="copy"
          accessibilityLabel={copy}
          onPress={() => void copyText(code, () => $notifier.success(copy))}
          containerStyle={styles.copy}
        />
      </View>
      <MainButton tx="referal.action_share_now" onPress={() => void shareMessage(invitation(code))} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 8 },
  box: {
    justifyContent: 'center',
    minHeight: 80,
    paddingVertical: 16,
    paddingHorizontal: 56,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: COLOR.primary[500],
    borderRadius: 16,
  },
  /** The button stands below the code instead of beside it. */
  zoomed: { paddingHorizontal: 8, paddingBottom: 52 },
  code: { letterSpacing: 2 },
  copy: { position: 'absolute', end: 12, bottom: 12 },
});
