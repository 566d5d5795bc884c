import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

interface ChoiceFieldProps {
  labelTx: TranslationKey;
  /** Nothing as long as nothing is chosen. */
  value?: string | null;
  /** Stands before the value. */
  left?: ReactNode;
  icon: IconName;
  onPress: () => void;
}

/** Looks like a field to type in; a press opens what there is to choose from. */
export function ChoiceField({ labelTx, value, left, icon, onPress }: ChoiceFieldProps) {
  const { t } = useTranslation();
  const label = t(labelTx);
  return (
    <View style={styles.field}>
      <I18Text text={label} preset="formLabel" />
      <Touch role="button" aria-label={value ? `${label}: ${value}` : label} onPress={onPress} style={styles.frame}>
        {left}
        <I18Text text={value ?? ''} size={17} numberOfLines={1} style={styles.value} />
        <Icon icon={icon} size={20} color={INK.gray} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  /** As much room below as a field to type in keeps. */
  field: { gap: 6, paddingBottom: 6 },
  frame: fieldFrame,
  value: { flex: 1 },
});
