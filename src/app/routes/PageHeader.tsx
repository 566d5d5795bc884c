import { getHeaderTitle, Header, SafeAreaProviderCompat } from '@react-navigation/elements';
import { type NavigationProp, NavigationProvider, type ParamListBase, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

export interface PageHeaderProps {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
  options: NativeStackNavigationOptions;
  title: string;
  /** What the page's arrow leads back to, if it has one. */
  back?: { title: string; href: undefined };
}

/** A screen reader would find a heading without words. */
const untitled = { headerTitle: () => null };

/** The bar above a page: its title, and what its options put beside that. */
const PageHeader = ({ route, navigation, options, title, back }: PageHeaderProps) => (
  <NavigationProvider route={route} navigation={navigation}>
    <SafeAreaProviderCompat style={styles.bar}>
      <Header
        {...options}
        {...(getHeaderTitle(options, title) === '' && untitled)}
        title={getHeaderTitle(options, title)}
        back={back}
        headerLeftContainerStyle={[styles.buttons, styles.title]}
        headerTitleContainerStyle={styles.title}
        headerRightContainerStyle={styles.buttons}
      />
    </SafeAreaProviderCompat>
  </NavigationProvider>
);

export default PageHeader;

const styles = StyleSheet.create({
  bar: { flex: -1 },
  // A long title ends where the buttons beside it begin.
  buttons: { minWidth: 'auto' },
  title: { flexShrink: 1 },
});
