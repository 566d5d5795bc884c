import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { I18Text, SwitchMark, Touch } from '@/ui';
import { INK } from '@/ui/theme';

interface SwitchRowProps {
  tx: TranslationKey;
  /** What it means when it is on. */
  hintTx?: TranslationKey;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export function SwitchRow({ tx, hintTx, isOn, onChange }: SwitchRowProps) {
  const { t } = useTranslation();
  return (
    <Touch role="switch" aria-checked={isOn} aria-label={t(tx)} onPress={() => onChange(!isOn)} style={styles.row}>
      <View style={styles.texts}>
        <I18Text tx={tx} weight="medium" />
        {hintTx && <I18Text tx={hintTx} size="xs" color={INK.gray} />}
      </View>
      <SwitchMark isOn={isOn} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
