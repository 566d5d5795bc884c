import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useTranslation } from '@/i18n';
import { TopRightView } from '@/shell/header';

import { stackOptions } from '../navigator/AppStack';
import { HeaderRight } from '../navigator/HeaderRight';
import { PlaceholderScreen } from '../routes/screens';

const Stack = createNativeStackNavigator();

const headerRight = () => (
  <HeaderRight>
    <TopRightView daily />
  </HeaderRight>
);

/** The topics of the day and the pages behind them. */
export default function DailyTab() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ ...stackOptions, headerTintColor: '#000000' }}>
      <Stack.Screen
        name="DailyRoot"
        component={PlaceholderScreen}
        options={{ title: t('tabbar.topic'), headerRight }}
      />
      <Stack.Screen
        name="AllDiffLevelTopic"
        component={PlaceholderScreen}
        options={{ title: t('common.diffLevelTopic') }}
      />
    </Stack.Navigator>
  );
}
