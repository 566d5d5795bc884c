import { StyleSheet, View } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import { useStateOf } from '@/core/State';
import { isRTL, useTranslation } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { gradually } from '@/ui/motion/gradually';
import { MovingView } from '@/ui/motion/MovingView';
import { COLOR, paint } from '@/ui/theme';

import { useAnimatedRoomList } from './AnimatedProvider';

const HEIGHT = 45;
const WIDTH = 100;
/** From the screen's edge to the middle of the button when it stands aside. */
const EDGE = 48;

/** Floats over the lobby and opens the sheet for a new room. It steps aside while the learner scrolls down. */
export function ButtonCreateRoom() {
  const { t } = useTranslation();
  const isAside = useStateOf(useAnimatedRoomList().isGoingDown);
  const { width } = useScreenSize();
  const way = (width / 2 - EDGE) * (isRTL ? -1 : 1);
  const place = { transform: [{ translateX: isAside ? way : 0 }] };
  const size = { width: isAside ? HEIGHT : WIDTH };
  return (
    <View style={styles.layer} pointerEvents="box-none">
      <MovingView style={[place, gradually('transform 500ms ease-in-out')]}>
        <MovingView style={[styles.pill, size, gradually(`width ${isAside ? 500 : 300}ms ease-in-out`)]}>
          <Touch
            role="button"
            testID="btnCreateRoom"
            aria-label={t('roomTalk.room')}
            onPress={() => EVENT_EMITTER.OPEN_MODAL_START_ROOM.emit()}
            style={styles.button}
          >
            <Icon icon="add" size={24} color={look.color} />
            <MovingView style={[styles.label, { opacity: isAside ? 0 : 1 }, gradually('opacity 500ms ease-in-out')]}>
              <I18Text tx="roomTalk.room" weight="medium" color={look.color} numberOfLines={1} />
            </MovingView>
          </Touch>
        </MovingView>
      </MovingView>
    </View>
  );
}

const look = paint(COLOR.primary[500]);

const styles = StyleSheet.create({
  /** It comes before the list, so that keys and screen readers needn't pass all rooms, and still lies above it. */
  layer: { position: 'absolute', start: 0, end: 0, bottom: 10, zIndex: 1, alignItems: 'center' },
  pill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: look.backgroundColor,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  /** It keeps its width while the pill around it closes. */
  button: {
    width: WIDTH,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingStart: (HEIGHT - 24) / 2,
    borderRadius: HEIGHT / 2,
  },
  label: { flex: 1 },
});
