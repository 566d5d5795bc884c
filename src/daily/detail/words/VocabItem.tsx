import { StyleSheet, View } from 'react-native';

import type { TopicVocab } from '@/core/model/topicRecords';
import { linesOf } from '@/core/text';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, Image, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SpeakerButton } from '@/ui/sounds';
import { COLOR, INK } from '@/ui/theme';

import { Meaning } from './Meaning';

interface VocabItemProps {
  value: TopicVocab;
  /** It is in the learner's word book. */
  isRemembered: boolean;
  /** Ends when the word book has the change. */
  onToggle: (id: number, isRemembered: boolean) => Promise<unknown>;
}

/** A word: how it is said, what it means, and whether the learner keeps it. */
export function VocabItem({ value, isRemembered, onToggle }: VocabItemProps) {
  const { id, vocabulary, pronunciation, audio, image, meaning } = value;
  const { t } = useTranslation();
  const { isBusy, run } = useTask(onToggle);
  const picture = image ? <Image source={image} style={styles.picture} /> : null;
  return (
    <View style={styles.card}>
      {isTablet && picture}
      <View style={styles.texts}>
        <View style={styles.top}>
          {!isTablet && picture}
          <View style={styles.word}>
            <I18Text text={vocabulary} size="md" weight="medium" />
            <View style={styles.sound}>
              <I18Text text={pronunciation} size="xs" color={INK.gray} />
              {audio ? <SpeakerButton uri={audio} text={vocabulary} size={20} /> : null}
            </View>
            {meaning ? <I18Text text={meaning} /> : null}
          </View>
          <Touch
            role="switch"
            aria-checked={isRemembered}
            aria-label={`${t('vocabulary.bookmark_tab_remember')}: ${vocabulary}`}
            aria-busy={isBusy}
            onPress={() => void run(id, isRemembered)}
            style={[styles.bookmark, isBusy && styles.busy]}
          >
            <Icon icon={isRemembered ? 'vocabTab' : 'bookmark2'} size={24} />
          </Touch>
        </View>
        <Meaning lines={linesOf(value.english_meaning)} />
      </View>
    </View>
  );
}

const PICTURE = isTablet ? 136 : 94;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, padding: 16 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  top: { flexDirection: 'row', gap: 12 },
  word: { flex: 1, gap: 4 },
  /** Above the texts: a finger reaches beyond the speaker. */
  sound: { flexDirection: 'row', alignItems: 'center', gap: 8, zIndex: 1 },
  bookmark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.5 },
});
