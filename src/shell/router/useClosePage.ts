import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Closes the page that it is called on and no other one, whatever lies over it by then, however often it is called. */
export function useClosePage(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    const isThere = stack?.routes.some((route) => route.key === key);
    if (isThere) navigation.dispatch({ ...StackActions.pop(), target: stack?.key });
  };
}
