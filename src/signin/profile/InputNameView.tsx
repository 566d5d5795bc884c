import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { type TranslationKey, useTranslation } from '@/i18n';
import { loadString, StorageKey } from '@/platform/storage';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { Icon, TextField } from '@/ui';

import { askToSignOut } from './askToSignOut';
import { areNamesComplete, englishNameProblem, fullNameProblem } from './names';
import { ProfileStepPage } from './ProfileStepPage';
import { reload, save, tell } from './saveProfile';
import { useSettled } from './useSettled';

const PICTURES: Record<string, 'requireNameEN' | 'requireNameVN'> = { en: 'requireNameEN', vi: 'requireNameVN' };

/** Asks for the learner's full name, and for the one that teachers call. */
export function InputNameView() {
  const { t } = useTranslation();
  const lang = useUserInfo()?.lang;
  const [picture] = useState(() => PICTURES[lang || loadString(StorageKey.APP_LANGUAGE)] ?? 'requireNameTH');
  const [fullName, setFullName] = useState('');
  const [name, setName] = useState('');
  const problemOf = (key?: TranslationKey) => key && t(key);
  const fullNameError = problemOf(fullNameProblem(useSettled(fullName)));
  const nameError = problemOf(englishNameProblem(useSettled(name)));
  const isComplete = areNamesComplete(fullName, name);

  const { isBusy, run } = useTask(async () => {
    await save({ full_name: fullName, name });
    await reload();
  }, tell);
  const submit = () => void (isComplete && run());

  useEffect(() => void TrackingService.marketing(TrackingEvents.User_view_signup_update_name), []);

  return (
    <ProfileStepPage
      title={t('global.your_name')}
      onBack={() => askToSignOut('Splasher')}
      isComplete={isComplete}
      isBusy={isBusy}
      onContinue={submit}
    >
      <TextField
        labelTx="parent.fullName"
        placeholderTx="parent.fullName"
        value={fullName}
        onChangeText={setFullName}
        autoCapitalize="words"
        autoComplete="name"
        error={fullNameError}
        errorLines={1}
      />
      <TextField
        labelTx="profile.profile_infomation.profile_englishName"
        placeholderTx="profile.profile_infomation.profile_englishName"
        value={name}
        onChangeText={setName}
        autoCapitalize="words"
        autoComplete="off"
        onSubmitEditing={submit}
        error={nameError}
        errorLines={2}
      />
      <View style={styles.mascot}>
        <Icon icon="tavoName" />
        <Icon icon={picture} containerStyle={styles.question} style={styles.fitted} />
      </View>
    </ProfileStepPage>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone they are a little smaller.
  question: { flexShrink: 1 },
  fitted: { maxWidth: '100%' },
  mascot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
