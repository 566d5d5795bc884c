/*
 * Shows the picture and the title of the lesson that can be booked, with two ways on: a link to
 * its outline and a button to the choice of a teacher. Both hand the config itself to the next
 * screen as its topic, along with the ids taken from it.
 */
import { StyleSheet, View } from 'react-native';

import type { TutorialBlockConfig } from '@/core/model/topicRecords';
import { toImageURI } from '@/core/toImageURI';
import { OutlineLabel } from '@/daily';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, Image, PillButton, Touch } from '@/ui';

import { guideStyles } from '../guideStyles';

/**
 * Tracking is not awaited, so the next screen opens without waiting for it. A missing topic_id is
 * passed as ''.
 */
function join(config: TutorialBlockConfig): void {
  void TrackingService.marketing(TrackingEvents.Engage_testclass_join);
  $router.push('SelectMod', { topicId: config.topic_id ?? '', topic: config, scheduleId: config.schedule_id });
}

function openOutline(config: TutorialBlockConfig): void {
  // Used twice below: as the id of the screen and, with the schedule, in its requestParams.
  const id = config.topic_id ?? '';
  $router.push('TopicDetailScreen', {
    id,
    type: 'daily',
    topic: config,
    button: [],
    requestParams: { topicId: id, scheduleId: config.schedule_id },
  });
}

/** The free lesson can begin: the learner chooses a teacher. */
export const Step2CanBookView = ({ config }: { config: TutorialBlockConfig }) => (
  <View style={guideStyles.card}>
    <Image source={toImageURI(config.topic_image, 512)} style={styles.picture} />
    <I18Text text={config.topic_title} size="md" weight="bold" />
    <View style={styles.row}>
      <Touch role="link" onPress={() => openOutline(config)} style={styles.outline}>
        <OutlineLabel size={14} />
      </Touch>
      <PillButton tx="common.join" onPress={() => join(config)} />
    </View>
  </View>
);

/**
 * The outline's margin of -8 cancels its padding of 8 at the start, so the label lines up with the
 * title while the area to touch is larger.
 */
const styles = StyleSheet.create({
  /** On a tablet the way into the lesson stays in view. */
  picture: { width: '100%', aspectRatio: 16 / 9, maxHeight: 240, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  outline: { marginStart: -8, padding: 8, borderRadius: 8 },
});
