import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { BannerSettingCard } from './BannerSettingCard';
import { MenuAboutTavo } from './MenuAboutTavo';
import { OtherSettingsCard } from './OtherSettingsCard';
import { ReferalAndLanguageCard } from './ReferalAndLanguageCard';

/** What the learner decides about the app, and the ways out of it. */
export default function SettingScreen() {
  useFocusEffect(useCallback(() => void store.dispatch(fetchUserMeAction()), []));
  return (
    <Screen preset="scroll" backgroundColor={COLOR.background[500]} contentContainerStyle={styles.page}>
      <ReferalAndLanguageCard />
      <MenuAboutTavo />
      <BannerSettingCard />
      <OtherSettingsCard />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACE.blocks, padding: SPACE.page, paddingBottom: 32 },
});
