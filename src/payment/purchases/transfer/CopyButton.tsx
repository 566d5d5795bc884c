import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { copyText } from '@/shell/share';
import { I18Text, Icon, Touch } from '@/ui';
import { INK } from '@/ui/theme';

const tellCopied = () => $notifier.success('Copied', '', 2000);

/** Takes a value along to the bank's own app. */
export const CopyButton = ({ value, label }: { value: string; label: string }) => (
  <Touch role="button" aria-label={label} onPress={() => void copyText(value, tellCopied)} style={styles.button}>
    <Icon icon="copydetail" size={20} color={INK.blue} />
    <I18Text tx="profile.purchasehistory.action_copy" weight="medium" color={INK.blue} />
  </Touch>
);

const styles = StyleSheet.create({
  /** What shows under a pointer reaches a little beyond the word. */
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, margin: -8, padding: 8, borderRadius: 12 },
});
