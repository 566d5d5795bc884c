import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';

const GENDERS = [
  'profile.profile_infomation.gender_male',
  'profile.profile_infomation.gender_female',
  'profile.profile_infomation.gender_other',
] as const;

interface GenderFieldProps {
  /** The place in the list above. */
  value?: number | null;
  onPick: (gender: number) => void;
}

export function GenderField({ value, onPick }: GenderFieldProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.field}>
      <I18Text tx="profile.profile_infomation.gender" preset="formLabel" />
      <View role="radiogroup" aria-label={t('profile.profile_infomation.gender')} style={styles.choices}>
        {GENDERS.map((tx, gender) => (
          <Touch
            key={tx}
            role="radio"
            aria-checked={gender === value}
            onPress={() => onPick(gender)}
            style={styles.choice}
          >
            <Icon icon={gender === value ? 'ratioSelected' : 'ratio'} size={20} />
            <I18Text tx={tx} numberOfLines={1} style={styles.name} />
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** As much room below as a field to type in keeps. */
  field: { gap: 6, paddingBottom: 6 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Side by side as long as their names have room. */
  choice: { ...fieldFrame, flexGrow: 1, flexBasis: 104, gap: 6, paddingHorizontal: 10 },
  name: { flexShrink: 1 },
});
