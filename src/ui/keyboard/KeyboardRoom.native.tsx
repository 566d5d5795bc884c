import { useContext } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { KeyboardIsAway, type KeyboardRoomProps } from './contexts';

/** A view whose content ends where the keyboard begins. */
export function KeyboardRoom({ isOff = false, ...view }: KeyboardRoomProps) {
  const isAway = useContext(KeyboardIsAway);
  return (
    <KeyboardIsAway value={isAway || !isOff}>
      <KeyboardAvoidingView {...view} behavior="padding" automaticOffset enabled={!isAway && !isOff} />
    </KeyboardIsAway>
  );
}
