import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import { stackToLeave } from './stackToLeave';

/** Closes the page that it is called on and no other one, whatever lies over it by then, however often it is called. */
export function useClosePage(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = stackToLeave(navigation, key);
    stack?.dispatch({ ...StackActions.pop(), target: stack.getState()?.key });
  };
}
