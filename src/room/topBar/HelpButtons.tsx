import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { RoundButton } from '@/ui';
import { COLOR } from '@/ui/theme';

interface HelpButtonsProps {
  onSupport: () => void;
  onReport: () => void;
}

/** Help from the Tavo team, and a problem with the teacher. */
export function HelpButtons({ onSupport, onReport }: HelpButtonsProps) {
  const { t } = useTranslation();
  const disc = { diameter: 40, backgroundColor: COLOR.white };
  return (
    <View style={styles.row}>
      <RoundButton {...disc} icon="supportdetail" accessibilityLabel={t('menu.support')} onPress={onSupport} />
      <RoundButton
        {...disc}
        icon="warning"
        accessibilityLabel={t('feedback.reportStudentIssueTitle')}
        onPress={onReport}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
});
