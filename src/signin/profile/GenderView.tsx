import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTask } from '@/core/useTask';
import { Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ChoiceRow } from './ChoiceRow';
import { ProfileStepPage } from './ProfileStepPage';
import { profileSteps } from './profileSteps';
import { save, tell } from './saveProfile';

/** The icons' names are the wrong way round. */
const GENDERS = [
  { value: 0, label: 'Nam', icon: 'female' },
  { value: 1, label: 'Nữ', icon: 'male' },
  { value: 2, label: 'Khác', icon: 'genderOther' },
] as const;

export function GenderView() {
  const [gender, setGender] = useState<number>();
  const { isBusy, run } = useTask(async (chosen: number) => {
    await save({ gender: chosen });
    await profileSteps.next();
  }, tell);
  return (
    <ProfileStepPage
      title="Tôi là..."
      isComplete={gender !== undefined}
      isBusy={isBusy}
      onContinue={() => void (gender !== undefined && run(gender))}
    >
      <View role="radiogroup" aria-label="Tôi là..." style={styles.list}>
        {GENDERS.map(({ value, label, icon }) => (
          <ChoiceRow
            key={value}
            picture={<Icon icon={icon} size={40} />}
            label={label}
            isChosen={value === gender}
            onPress={() => setGender(value)}
          />
        ))}
      </View>
    </ProfileStepPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACE.cards },
});
