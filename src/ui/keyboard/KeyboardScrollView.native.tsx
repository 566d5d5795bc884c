import { useContext } from 'react';
import { TextInput } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { type KeyboardScrollViewProps, NEXT_CONTROL, PRESS_AT_ONCE, SheetScroller } from './contexts';
import { FieldInView } from './FieldInView';
import { useKeyboardHeight } from './useKeyboardHeight';

/** For forms, in a page or in a sheet: when the keyboard takes some of its height, the field in use stays in view. */
export function KeyboardScrollView(view: KeyboardScrollViewProps) {
  const Scroller = useContext(SheetScroller);
  const keyboard = useKeyboardHeight();
  // A sheet rises with the keyboard, and gets lower where it would leave the screen.
  if (Scroller) {
    return <FieldInView {...view} Scroller={Scroller} findField={TextInput.State.currentlyFocusedInput} />;
  }
  // The view around it ends at the keyboard already: no more room for it behind the last line.
  return (
    <KeyboardAwareScrollView
      {...PRESS_AT_ONCE}
      {...(view as object)}
      bottomOffset={NEXT_CONTROL}
      extraKeyboardSpace={-keyboard}
    />
  );
}
