import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useIsGlobalUser } from '@/core/store/segments';
import { type TranslationKey, useTranslation } from '@/i18n';

import { stackOptions } from '../navigator/AppStack';
import { PlaceholderScreen, ProfileHome } from '../routes/screens';
import { SettingsButton } from './SettingsButton';

const Stack = createNativeStackNavigator();

/** Titles stand in the header; `false` hides it. */
const PAGES: [name: string, title: TranslationKey | '' | false][] = [
  ['Setting', 'profile.menu_setting'],
  ['Referal', false],
  ['Account', 'profile.bottom_nav_account'],
  ['ChangePass', 'profile.menu_change_password'],
  ['Feedback', ''],
  ['History', 'common.class_history'],
  ['HistoryRating', 'profile.rate_history'],
  ['Favourite', false],
  ['Language', 'profile.setting.setting_language'],
  ['PurchaseHistory', 'profile.payment_history'],
  ['Vocabulary', false],
  ['AddVocab', ''],
  ['UpdateVocab', ''],
  ['VocabTopic', ''],
];

/** The profile and its pages. Learners from abroad have a start page of their own. */
export default function ProfileTab() {
  const { t } = useTranslation();
  const isGlobal = useIsGlobalUser();
  const home = (name: string, testID?: string) => (
    <Stack.Screen
      name={name}
      component={ProfileHome}
      options={({ navigation }) => ({
        title: t('profile.bottom_nav_account'),
        headerRight: () => <SettingsButton testID={testID} onPress={() => navigation.navigate('Setting')} />,
      })}
    />
  );
  return (
    <Stack.Navigator initialRouteName={isGlobal ? 'MainGlobal' : 'Main'} screenOptions={stackOptions}>
      {home('MainGlobal')}
      {home('Main', 'profile_settings')}
      {PAGES.map(([name, title]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={PlaceholderScreen}
          options={{ headerTitleAlign: 'center', headerShown: title !== false, title: title ? t(title) : '' }}
        />
      ))}
    </Stack.Navigator>
  );
}
