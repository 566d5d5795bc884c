import { NavigationBar } from 'expo-navigation-bar';
import { Platform } from 'react-native';

/** Android's bar with the back key. */
export function hideNavigationBar(isHidden: boolean): void {
  if (Platform.OS === 'android') NavigationBar.setHidden(isHidden);
}
