import { useContext, useEffect, useState } from 'react';
import { KeyboardAvoidingView, KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

import { useStateOf } from '@/core/State';

import { openModals, StandsIn, topmost } from '../overlay/openModals';
import { KeyboardIsAway, type KeyboardRoomProps } from './contexts';

/** True for what lies under a dialog while the keyboard is there for that dialog, and until both have gone. */
function useKeepsStill(): boolean {
  const own = useContext(StandsIn);
  const top = topmost(useStateOf(openModals));
  const isBelow = top !== undefined && top !== own;
  const [keepsStill, setKeepsStill] = useState(isBelow);
  useEffect(() => {
    if (!KeyboardController.isVisible()) setKeepsStill(isBelow);
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', () => isBelow || setKeepsStill(false)),
      KeyboardEvents.addListener('keyboardDidHide', () => setKeepsStill(isBelow)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [isBelow]);
  return keepsStill;
}

/** A view whose content ends where the keyboard begins. */
export function KeyboardRoom({ isOff = false, ...view }: KeyboardRoomProps) {
  const isAway = useContext(KeyboardIsAway);
  const keepsStill = useKeepsStill();
  return (
    <KeyboardIsAway value={isAway || !isOff}>
      <KeyboardAvoidingView {...view} behavior="padding" automaticOffset enabled={!isAway && !isOff && !keepsStill} />
    </KeyboardIsAway>
  );
}
