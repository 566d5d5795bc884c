/*
 * Draws a teacher's card: the media on top, below it a pressable row with avatar, name, rating and
 * a button. The trial lesson context decides what the button does. Outside a trial it opens the
 * profile, as the row does; during one it calls `choose` from `useTrialChoice`, and the name
 * becomes a link that opens the profile.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useIsTrialLesson } from '@/core/store/trialLessonContext';
import { Avatar, I18Text, Icon, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { useTrialChoice } from '../relation/useTrialChoice';
import { TeacherMedia } from './TeacherMedia';

interface TeacherViewItemProps {
  item: ModeratorSummary;
  /** Opens the profile. */
  onPress: (teacher: ModeratorSummary) => void;
}

/** A teacher in a list. While the first lesson is being set up, the teacher can be chosen for it right here. */
export const TeacherViewItem = memo(function TeacherViewItem({ item, onPress }: TeacherViewItemProps) {
  const { isTrialLesson } = useIsTrialLesson();
  // Called outside a trial too, since hooks must run in the same order on each render; its results
  // are used only in the trial branch. `isHeldAtOnce` changes just the button's label here, while
  // `choose` is the same call either way.
  const { isHeldAtOnce, isBusy, choose } = useTrialChoice(item);
  const open = () => onPress(item);
  // Built once, because the same texts go into a link during a trial and into a plain view
  // otherwise.
  const texts = (
    <>
      <I18Text text={item.name} role="heading" weight="medium" numberOfLines={2} />
      <View style={styles.rating}>
        <Icon icon="starfull" size={14} />
        <I18Text text={String(item.rating_score)} size="xs" />
        <I18Text size="xs" color={COLOR.gray[700]} numberOfLines={1} style={styles.votes}>
          {item.vote_count} <I18Text tx="teachers.rate_title" size="xs" color={COLOR.gray[700]} />
        </I18Text>
      </View>
    </>
  );
  return (
    <View style={styles.card}>
      <TeacherMedia teacher={item} />
      <Touch role="group" aria-label={item.name} onPress={open} style={styles.info}>
        <Avatar uri={item.avatar} size={44} country={item.country} />
        {isTrialLesson ? (
          // Its button chooses: keys and screen readers open the profile by the name.
          <Touch role="link" onPress={open} style={styles.texts}>
            {texts}
          </Touch>
        ) : (
          <View style={styles.texts}>{texts}</View>
        )}
        {isTrialLesson ? (
          <PillButton
            tx={isHeldAtOnce ? 'courses.choose' : 'registerInfo.buttonTrial'}
            subject={item.name}
            isLoading={isBusy}
            onPress={choose}
          />
        ) : (
          <PillButton tx="teachers.details" subject={item.name} onPress={open} />
        )}
      </Touch>
    </View>
  );
});

/**
 * The texts start from no width of their own but need at least 90, so the row wraps by that:
 * avatar 44, gap 12, texts 90 and gap 12 make 158, and if the button doesn't fit beside them it
 * moves to the next line. The card's `overflow` cuts the media to the round corners.
 */
const styles = StyleSheet.create({
  card: { margin: SPACE.gridCell, borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
  info: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, minWidth: 90, gap: 4 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  votes: { flexShrink: 1 },
});
