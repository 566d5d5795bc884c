import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { $notifier, shownNotice } from '@/core/notices';
import { useStateOf } from '@/core/State';

import { Guard } from '../guard';
import { Motion, useLast } from '../motion';
import { Portal } from '../overlay';
import { titles, useStrip } from '../overlay/titles';
import { I18Text } from '../text/I18Text';
import { COLOR, paint } from '../theme';
import { Touch } from '../touch/Touch';
import { banners } from './banners';
import { usePlace } from './usePlace';

const EDGE = 8;
const FILL = { error: COLOR.red[600], success: COLOR.green[700], alert: COLOR.white };

/** Draws the banners of `$notifier` below the status bar. A press puts one away. */
export function NoticeHost() {
  const notice = useStateOf(shownNotice);
  const shown = useLast(notice);
  const { top } = useSafeAreaInsets();
  const { place, height, view, measure } = usePlace(shown, { edge: top + EDGE }, useStateOf(titles));
  useStrip(banners, notice !== undefined, place, height + EDGE);

  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout($notifier.hide, notice.duration);
    return () => clearTimeout(timer);
  }, [notice]);

  if (!shown) return null;
  const { backgroundColor, color } = paint(FILL[shown.look]);
  return (
    <Portal layer="notice" isModal={false}>
      <View ref={view} onLayout={measure} style={[styles.layer, { top: place }]} pointerEvents="box-none">
        <Motion isShown={notice !== undefined} from="top" style={styles.place}>
          <Guard of={shown} onFail={$notifier.hide}>
            <Touch style={[styles.banner, { backgroundColor }]} onPress={$notifier.hide} role="alert">
              <I18Text text={shown.title} color={color} weight="medium" style={styles.title} />
              {shown.description !== '' && <I18Text text={shown.description} color={color} />}
            </Touch>
          </Guard>
        </Motion>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center', paddingHorizontal: EDGE },
  place: { width: '100%', maxWidth: 600 },
  banner: { borderRadius: 12, padding: 12, boxShadow: '0 4px 16px rgba(0, 0, 0, 0.15)' },
  title: { fontSize: 18 },
});
