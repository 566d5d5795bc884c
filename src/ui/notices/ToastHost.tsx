import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { $toash, shownToast } from '@/core/notices';
import { useStateOf } from '@/core/State';

import { lazyView } from '../lazyView';
import { Motion, useLast } from '../motion';
import { layers, Portal } from '../overlay';

const VISIBILITY_TIME = 4000;
const EDGE = 8;

/** Not part of the first screen, but there before a lost connection has to be reported. */
const ToastLayout = lazyView(() => import('./ToastLayout'), { isAhead: true });

/** Draws the toasts of `$toash` at the top or the bottom, above everything else. */
export function ToastHost() {
  const toast = useStateOf(shownToast);
  const shown = useLast(toast);
  const insets = useSafeAreaInsets();

  useEffect(() => {
    if (!toast || toast.autoHide === false) return;
    const timer = setTimeout($toash.hide, toast.visibilityTime ?? VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!shown) return null;
  const position = shown.position ?? 'top';
  const edge = position === 'top' ? { top: insets.top + EDGE } : { bottom: shown.bottomOffset ?? insets.bottom + EDGE };
  return (
    <Portal isModal={false}>
      <View style={[layers.toast, styles.layer, edge]} pointerEvents="box-none">
        <Motion isShown={toast !== undefined} from={position} style={styles.place} role="status">
          <ToastLayout toast={shown} />
        </Motion>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center' },
  place: { width: '100%', maxWidth: 600, alignItems: 'center' },
});
