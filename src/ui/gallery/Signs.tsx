import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { ChasingDots } from '../icons/ChasingDots';
import { ProgressBar } from '../progress/ProgressBar';
import { ProgressRow } from '../progress/ProgressRow';
import { FailureView } from '../screen/FailureView';
import { MessageView } from '../screen/MessageView';
import { SpeakerButton } from '../sounds';
import { Chip } from '../text/Chip';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';
import { Touch } from '../touch/Touch';
import { WordEntry, WordIcon } from '../words';
import { Section } from './Section';

const ignore = () => undefined;

const WORD = {
  vocabulary: 'spicy',
  pronunciation: '/ˈspaɪsi/',
  audio: '/sounds/spicy.wav',
  image: '/images/words/spicy.svg',
  meaning: 'cay',
};

export const Signs = () => (
  <>
    <Section title="Icon, Touch">
      <Icon icon="bell" accessibilityLabel="A picture" />
      <Icon icon="bell" accessibilityLabel="A button" onPress={ignore} />
      <Icon icon="bell" size={32} color={COLOR.primary[500]} />
      <Icon icon="bell" accessibilityLabel="A busy button" onPress={ignore} isLoading />
      <Touch role="button" onPress={ignore} style={styles.row}>
        <Icon icon="flagVN" size={24} />
        <I18Text text="A row of its own making" />
      </Touch>
    </Section>
    <Section title="ChasingDots, ProgressBar, ProgressRow">
      <ChasingDots />
      <ChasingDots size={28} color={COLOR.primary[500]} />
      <View style={styles.bars}>
        <ProgressBar label="Half way" percent={50} />
        <ProgressBar label="Under way" />
        <ProgressRow text="3/10" percent={30} />
      </View>
    </Section>
    <Section title="Chip">
      <Chip text="Elementary" />
      <Chip text="Waiting for payment" fill={COLOR.yellow} />
      <Chip text="-1 sessions" fill={COLOR.gray[100]} ink={COLOR.gray[700]} />
    </Section>
    <Section title="SpeakerButton">
      <SpeakerButton uri="/sounds/Good%20morning.wav" text="Good morning" size={24} />
    </Section>
    <Section title="WordEntry, WordIcon">
      <WordEntry
        word={WORD}
        action={<WordIcon icon="vocabTab" label="Saved: spicy" isSaved onPress={ignore} />}
        style={styles.word}
      >
        <I18Text text="with a hot, strong taste" />
      </WordEntry>
    </Section>
    <Section title="MessageView and FailureView">
      <View style={styles.message}>
        <MessageView icon="tavoOk" tx="notification.empty" />
      </View>
      <View style={styles.message}>
        <FailureView error={undefined} onRetry={ignore} />
      </View>
      <View style={styles.message}>
        <MessageView icon="tavofighting" text="A text" action={{ tx: 'common.back', look: 'quiet', onPress: ignore }} />
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 12,
    padding: 12,
    backgroundColor: COLOR.white,
  },
  bars: { width: 200, gap: 12 },
  word: { flexBasis: 300, flexGrow: 1, flexShrink: 1, maxWidth: 400 },
  message: {
    flexBasis: 260,
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 280,
    borderRadius: 12,
    backgroundColor: COLOR.white,
  },
});
