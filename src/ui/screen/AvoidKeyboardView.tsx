import type { ReactNode } from 'react';
import { Keyboard, Platform, ScrollView, StyleSheet, View } from 'react-native';

import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';
import { useSafeAreaInsetsStyle } from './useSafeAreaInsetsStyle';

export interface AvoidKeyboardViewProps {
  flex?: number;
  /** Off: the children stand in the touch area directly. */
  autoScroll?: boolean;
  ignoreSafeArea?: boolean;
  children: ReactNode;
}

/** Called only where no control takes the touch. */
function dismissKeyboard(): boolean {
  Keyboard.dismiss();
  return false;
}

/** A form whose focused field stays above the keyboard. */
export function AvoidKeyboardView({
  flex,
  autoScroll = true,
  ignoreSafeArea = false,
  children,
}: AvoidKeyboardViewProps) {
  const insets = useSafeAreaInsetsStyle(ignoreSafeArea ? [] : ['top', 'left', 'right', 'bottom']);
  const keyboard = useKeyboardHeight();
  if (!autoScroll) {
    return (
      <View style={{ flex }} onStartShouldSetResponder={dismissKeyboard}>
        {children}
      </View>
    );
  }
  // Android brings a focused field into view when its scroll view shrinks; iOS and browsers need no help.
  const room = Platform.OS === 'android' && { paddingBottom: keyboard };
  return (
    <View style={[{ flex }, room]} onStartShouldSetResponder={dismissKeyboard}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={insets}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
});
