/*
 * Shows the booked lesson from top to bottom: the teacher's picture over a backdrop, the name, the
 * title, the time and a button to join. The topic goes through useJoin, and the door that comes
 * back governs the button and the extra line under the time. The topic may be missing, and its
 * teacher may have no name yet; a note that one is being looked for then takes the name's place.
 */
import { StyleSheet, View } from 'react-native';

import { useJoin } from '@/booking';
import { timeOf } from '@/core/dates/labels';
import type { RegisteredTopic } from '@/core/model/topicRecords';
import { Avatar, I18Text, Icon, PillButton } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { guideStyles } from '../guideStyles';
import { LessonRow } from './LessonRow';

/** The free lesson is booked: with whom, about what and when. */
export function Step2HaveTopicView({ topic }: { topic?: RegisteredTopic }) {
  // Without a door the button is disabled. With one it can be pressed even while isOpen is false,
  // since isOpen only changes the button's look and adds the green line.
  const door = useJoin(topic);
  return (
    <View style={guideStyles.card}>
      <View style={styles.top}>
        <Icon
          icon="tutorialAvartarModBG"
          resizeMode="cover"
          style={styles.backdrop}
          containerStyle={styles.stretched}
        />
        <Avatar uri={topic?.moderator_avatar} size={AVATAR} style={styles.avatar} />
      </View>
      <View style={styles.teacher}>
        <I18Text tx="common.teacher" size="xs" color={COLOR.gray[700]} />
        {topic?.moderator_name ? (
          <I18Text text={topic.moderator_name} weight="bold" align="center" />
        ) : (
          <View style={styles.tag}>
            <I18Text tx="common.looking_for_your_teacher" size="xs" weight="medium" color={INK.link} />
          </View>
        )}
      </View>
      <LessonRow icon="bookCircle" tx="home.learnByTopic">
        <I18Text text={topic?.title} weight="medium" />
      </LessonRow>
      <LessonRow icon="clockCircle" text="Time">
        <I18Text text={timeOf(topic ?? {})} weight="medium" />
        {door?.isOpen && <I18Text tx="common.time_for_class" size="xs" weight="medium" color={INK.green} />}
      </LessonRow>
      <PillButton
        tx="common.join"
        look={door?.isOpen ? 'outline' : 'quiet'}
        disabled={!door}
        isLoading={door?.isBusy}
        onPress={door?.join}
        style={styles.join}
      />
    </View>
  );
}

const AVATAR = 72;
/**
 * Added to the avatar's radius so that the border is rounded with it: 72 / 2 + 4 = 40.
 */
const RING = 4;

/**
 * The avatar's top margin is -72 / 2 = -36, which draws it up over the lower edge of the backdrop.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center' },
  stretched: { alignSelf: 'stretch' },
  backdrop: { width: '100%', height: 104, borderRadius: 12 },
  avatar: {
    marginTop: -AVATAR / 2,
    borderWidth: RING,
    borderColor: COLOR.white,
    borderRadius: AVATAR / 2 + RING,
  },
  teacher: { alignItems: 'center', gap: 4, marginTop: -8 },
  tag: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14, backgroundColor: COLOR.bluer[100] },
  join: { minHeight: 44, borderRadius: 22 },
});
