import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { selectLevel } from '@/core/store/accessors';
import { store } from '@/core/store/store';
import { type TranslationKey, useTranslation } from '@/i18n';
import { calls } from '@/platform/calls';
import { ChasingDots, Guard, I18Text, Icon, LottieAnimationView, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR, paint } from '@/ui/theme';

/** What the view reads of a call record. */
interface Call {
  uuid?: string;
  topic_title?: string;
  topic_level?: number;
  notification?: { body?: string };
}

interface CallingViewProps {
  /** The call record as JSON text. */
  payload: string;
  /** The learner has accepted, and the lesson is about to show. */
  isAnswered?: boolean;
  /** The learner thinks better of it. */
  onCancel?: () => void;
}

/** A lesson rings. The device's way of ringing hears the answer. */
export function CallingView({ payload, isAnswered = false, onCancel }: CallingViewProps) {
  const call = JSON.parse(payload) as Call;
  const { uuid = '' } = call;
  const { width, height } = useScreenSize();
  const { top, bottom } = useSafeAreaInsets();
  const isLying = width > height && height < 600;
  return (
    <View style={[styles.screen, isLying && styles.lying, { paddingTop: top + 32, paddingBottom: bottom + 32 }]}>
      <View style={styles.caller}>
        <Guard of={payload}>
          <I18Text
            text={call.notification?.body ?? ''}
            size={21}
            weight="medium"
            align="center"
            style={styles.headline}
          />
          <Disc call={call} />
        </Guard>
      </View>
      <View style={[styles.buttons, isLying && styles.half]}>
        <AnswerButton
          tx="calling.reject"
          colors="#fa5f5f, #e53e3e"
          onPress={() => (isAnswered ? onCancel?.() : calls.decline(uuid))}
        />
        <AnswerButton
          tx="calling.accept"
          colors="#4ac182, #38a169"
          isBusy={isAnswered}
          onPress={() => calls.answer(uuid)}
        />
      </View>
    </View>
  );
}

const DISC = 300;
const WAVES = 500 / DISC;
const { backgroundColor, color: ink } = paint(COLOR.primary[500]);

/** What the lesson is about. It gives way, so that the call can be answered in every window. */
function Disc({ call: { topic_title, topic_level } }: { call: Call }) {
  const [room, setRoom] = useState(0);
  const size = Math.min(DISC, room);
  const waves = size * WAVES;
  const around = { width: waves, height: waves, left: (size - waves) / 2, top: (size - waves) / 2 };
  return (
    <View
      style={styles.space}
      onLayout={({ nativeEvent: { layout } }) => setRoom(Math.min(layout.width, layout.height))}
    >
      {size > 0 && (
        <View style={{ width: size, height: size }}>
          <LottieAnimationView type="calling" autoPlay loop style={[styles.waves, around]} />
          <View style={[styles.disc, { borderRadius: size / 2, padding: size * 0.12 }]}>
            <View style={styles.level}>
              <Icon icon="hatcalling" color={ink} />
              <I18Text text={selectLevel(store.getState(), topic_level)?.topic_name ?? ''} size={15} color={ink} />
            </View>
            <View style={styles.topic}>
              <I18Text
                text={topic_title}
                size={size < DISC * 0.7 ? 16 : 22}
                weight="bold"
                align="center"
                color={ink}
                numberOfLines={4}
              />
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

interface AnswerButtonProps {
  tx: TranslationKey;
  /** From left to right. */
  colors: string;
  isBusy?: boolean;
  onPress: () => void;
}

function AnswerButton({ tx, colors, isBusy = false, onPress }: AnswerButtonProps) {
  const { t } = useTranslation();
  return (
    <Touch
      role="button"
      onPress={onPress}
      disabled={isBusy}
      aria-busy={isBusy}
      aria-label={isBusy ? t(tx) : undefined}
      style={[styles.button, { backgroundImage: `linear-gradient(to right, ${colors})` }]}
    >
      {isBusy ? <ChasingDots color={COLOR.gray[900]} size={40} /> : <I18Text tx={tx} size={19} weight="medium" />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 24, overflow: 'hidden', backgroundColor: COLOR.white },
  lying: { flexDirection: 'row' },
  caller: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 24, paddingHorizontal: SPACE.dialog },
  /** Above the waves. */
  headline: { zIndex: 1 },
  space: { flex: 1, maxHeight: 480, alignItems: 'center', justifyContent: 'center' },
  waves: { position: 'absolute' },
  disc: { flex: 1, alignItems: 'center', backgroundColor },
  level: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  topic: { flex: 1, justifyContent: 'center' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 16,
    width: '100%',
    maxWidth: 400,
    paddingHorizontal: SPACE.page,
  },
  half: { width: '50%' },
  button: {
    flexShrink: 1,
    width: 124,
    aspectRatio: 1,
    borderRadius: 62,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
