import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRTL } from '@/i18n';

import { notePress } from '../guard/lastPress';
import { followChoiceKeys } from '../touch/followChoiceKeys';
import { leaveTextsUnmarked } from '../touch/leaveTextsUnmarked';

/** What the components of `ui/` need around the app: in a browser, which way the layout runs. */
export function UiRoot({ children }: { children: ReactNode }) {
  useEffect(leaveTextsUnmarked, []);
  useEffect(followChoiceKeys, []);
  return (
    <View {...{ dir: isRTL ? 'rtl' : 'ltr' }} style={styles.app} onPointerDown={notePress}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
