import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { $toash, shownToast } from '@/core/notices';
import { useStateOf } from '@/core/State';

import { Guard } from '../guard';
import { fromSides } from '../layout/fromLeft';
import { lazyView } from '../lazyView';
import { Motion, useLast } from '../motion';
import { Portal } from '../overlay';
import { BAR, titles } from '../overlay/titles';
import { banners } from './banners';
import { usePlace } from './usePlace';
import { useToastTime } from './useToastTime';

const EDGE = 8;

/** Not part of the first screen, but there before a lost connection has to be reported. */
const ToastLayout = lazyView(() => import('./ToastLayout'), { isAhead: true });

/** Draws the toasts of `$toash` at the top or the bottom, above everything else. */
export function ToastHost() {
  const toast = useStateOf(shownToast);
  const shown = useLast(toast);
  const insets = useSafeAreaInsets();

  const { position = 'top', bottomOffset = insets.bottom + EDGE } = shown ?? {};
  // The way back, and whatever else stands in a page's bar, stays in reach.
  const edge = position === 'top' ? insets.top + BAR : bottomOffset;
  const taken = [...useStateOf(titles), ...useStateOf(banners)];
  const { place, view, measure } = usePlace(shown, { position, edge }, taken);
  useToastTime(toast, view);

  // Screen readers read out what changes in a region that was there before. A leaving toast takes no second press.
  return (
    <Portal layer="toast" isModal={false}>
      <View
        ref={view}
        onLayout={measure}
        style={[styles.layer, { [position]: place }, shown?.sides && fromSides(shown.sides)]}
        pointerEvents={toast ? 'box-none' : 'none'}
        role="status"
      >
        {shown && (
          <Motion isShown={toast !== undefined} from={position} style={styles.place}>
            <Guard of={shown} onFail={$toash.hide}>
              <ToastLayout toast={shown} />
            </Guard>
          </Motion>
        )}
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  place: { width: '100%', maxWidth: 600, alignItems: 'center' },
});
