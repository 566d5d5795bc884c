import { type NavigationProp, type ParamListBase, useNavigationState } from '@react-navigation/native';
import { type ReactElement, useEffect } from 'react';

interface TabProps {
  route: { key: string };
  navigation: NavigationProp<ParamListBase>;
  children: ReactElement;
}

/** By then what was open in the tab has gone, and what played in it is still. */
const AT_REST_AFTER_MS = 1000;

/**
 * A tab that was left rests: it is drawn again when it is shown. It is sent to rest only later, since a screen that rests in
 * the same moment never tells the phone that another one is in front.
 */
function Tab({ route, navigation, children }: TabProps) {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  useEffect(() => {
    if (isOpen) return;
    const rest = setTimeout(() => navigation.setOptions({ freezeOnBlur: true }), AT_REST_AFTER_MS);
    return () => {
      clearTimeout(rest);
      navigation.setOptions({ freezeOnBlur: false });
    };
  }, [isOpen, navigation]);
  return children;
}

export const tabLayout = (tab: TabProps) => <Tab {...tab} />;
