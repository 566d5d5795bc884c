import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useUserInfo } from '@/core/store/accessors';
import { Avatar, I18Text, Icon, Motion, PillButton, Touch, videoIdOf } from '@/ui';
import { DEVICE_LAYOUT_TYPE } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { TeacherMedia } from '../teachers/TeacherMedia';
import { TeacherTab } from '../teachers/TeacherTab';
import { cardButtons } from './cardButtons';
import { StartNowTooltip } from './StartNowTooltip';

const STATUSES: Partial<Record<number, [label: string, color: string]>> = {
  1: ['Available', INK.green],
  2: ['Busy', INK.red],
};

type OnTeacher = (teacher: ModeratorSummary) => void;

export interface ModCardViewProps {
  mod: ModeratorSummary;
  /** The learner knows a favourite already: the card is a short one. */
  isFollowed: boolean;
  /** The button that begins a lesson is explained here. */
  isShowToolTip: boolean;
  isStarting: boolean;
  isChecking: boolean;
  /** Begins a lesson at once. */
  onPress: OnTeacher;
  onSchedule: OnTeacher;
  onPressInfo: OnTeacher;
}

/** A teacher who can be chosen for a lesson, now or later. */
export const ModCardView = memo(function ModCardView({ mod, isFollowed, ...card }: ModCardViewProps) {
  const buttons = cardButtons(mod, useUserInfo());
  const hasMedia = !isFollowed && (DEVICE_LAYOUT_TYPE !== 'phone' || videoIdOf(mod.intro_video) !== undefined);
  const [status, color] = STATUSES[mod.status] ?? ['Offline', INK.gray];
  const showInfo = () => card.onPressInfo(mod);
  const [isTipBelow, setTipBelow] = useState(false);
  /** Under a single row of buttons it hides neither the teacher's face nor a button. */
  const placeTip = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTipBelow(layout.y > PERSON_HEIGHT && layout.height < 2 * BUTTON_HEIGHT);
  const startNow = (
    <PillButton
      tx="mod.startNow"
      icon="microphone"
      look="filled"
      isLoading={card.isStarting}
      onPress={() => card.onPress(mod)}
    />
  );
  return (
    <Motion isShown style={styles.card}>
      {hasMedia && <TeacherMedia teacher={mod} isWhole />}
      <Touch role="group" aria-label={mod.name} onPress={showInfo} style={styles.info}>
        <View style={styles.person}>
          {/* It is the only picture of whoever has no large one. */}
          <Avatar uri={mod.avatar} size={hasMedia ? 52 : 60} country={mod.country} />
          <Touch role="button" onPress={showInfo} style={styles.texts}>
            <I18Text text={mod.name} weight="medium" numberOfLines={1} />
            <I18Text text={status} size="xs" color={color} />
          </Touch>
        </View>
        <View style={styles.buttons} onLayout={placeTip}>
          {buttons.startNow && (
            <View style={styles.button}>
              {card.isShowToolTip ? <StartNowTooltip isBelow={isTipBelow}>{startNow}</StartNowTooltip> : startNow}
            </View>
          )}
          {buttons.schedule && (
            <View style={styles.button}>
              <PillButton
                tx="mod.schedule"
                icon="calendar"
                isLoading={card.isChecking}
                onPress={() => card.onSchedule(mod)}
              />
            </View>
          )}
        </View>
        {mod.original_type === TeacherTab.NATIVE && <Icon icon="nativeTag" containerStyle={styles.tag} />}
      </Touch>
    </Motion>
  );
});

/** High enough for the tag above the face. */
const PERSON_HEIGHT = 80;
const BUTTON_HEIGHT = 36;

const styles = StyleSheet.create({
  card: { flex: 1, margin: SPACE.gridCell, borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
  /** On a narrow card the buttons stand below the person. */
  info: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    padding: 12,
  },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    flexBasis: 164,
    flexGrow: 1000,
    flexShrink: 1,
    minHeight: PERSON_HEIGHT,
  },
  texts: { flex: 1, gap: 4, paddingVertical: 4 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, flexBasis: 120, flexGrow: 1 },
  button: { flexGrow: 1 },
  tag: { position: 'absolute', top: 0, start: 0, pointerEvents: 'none' },
});
