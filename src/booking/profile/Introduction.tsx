/*
 * Shows a teacher's video and text under one heading, each only if there is one. The text is cut
 * into sentences, which are translated as a list and joined again below the original. The state of
 * the room decides whether the video may be shown.
 */
import { StyleSheet, View } from 'react-native';

import type { ModeratorDetail } from '@/core/model/moderatorRecords';
import { useMachineTranslation } from '@/core/useMachineTranslation';
import { useRoom } from '@/realtime';
import { I18Text, TranslateLink, Video, videoIdOf } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR, INK } from '@/ui/theme';

/** How a teacher introduces themselves: a video, and a text that can be translated. */
export function Introduction({ teacher: { name, about_me, intro_video } }: { teacher: ModeratorDetail }) {
  const { currentState } = useRoom();
  // A lesson has the sound to itself.
  const video = currentState === 'idle' && videoIdOf(intro_video);
  // Leaves out the heading as well. While the room isn't idle the video counts as missing, so a
  // teacher who has only a video shows nothing here.
  if (!video && !about_me) return null;
  return (
    <View style={styles.part}>
      <I18Text tx="modInfo.introduction" role="heading" weight="medium" size="md" />
      {video && <Video id={video} label={`Video: ${name}`} style={styles.video} />}
      {about_me !== '' && <AboutMe text={about_me} />}
    </View>
  );
}

/** Without their full stops. */
const sentencesOf = (text: string): string[] =>
  text
    .split('.')
    .map((sentence) => sentence.trim())
    .filter(Boolean);

/**
 * A component of its own, so that the translation hook runs only where there is a text; a hook
 * can't be called under a condition.
 */
function AboutMe({ text }: { text: string }) {
  const translation = useMachineTranslation(sentencesOf(text));
  const { translations } = translation;
  return (
    <>
      <I18Text text={text} style={styles.text} />
      {translations && (
        <View style={styles.box}>
          <I18Text text={translations.map((sentence) => `${sentence}. `).join('')} style={styles.text} />
        </View>
      )}
      <TranslateLink translation={translation} credit="Translated by" icon="translateicon" color={INK.blue} />
    </>
  );
}

/**
 * On a tablet the height is fixed, which makes the video about 533 wide and leaves room to centre
 * it. Elsewhere it takes the width of its column and the height follows.
 */
const styles = StyleSheet.create({
  part: { gap: 12, marginTop: 12 },
  video: isTablet
    ? { height: 300, aspectRatio: 16 / 9, alignSelf: 'center', borderRadius: 12 }
    : { aspectRatio: 16 / 9, borderRadius: 12 },
  text: { lineHeight: 22 },
  box: { borderRadius: 12, padding: 12, backgroundColor: COLOR.gray[100] },
});
