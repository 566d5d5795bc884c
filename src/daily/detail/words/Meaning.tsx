import { StyleSheet, View } from 'react-native';

import { useMachineTranslation } from '@/core/useMachineTranslation';
import { I18Text, Icon, TranslateLink } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** What a word means in English, and an example; each in the learner's language, too, once asked for. */
export function Meaning({ lines }: { lines: readonly string[] }) {
  const translation = useMachineTranslation(lines);
  const { translations } = translation;
  if (lines.length === 0) return null;
  return (
    <>
      {lines.map((line, place) => (
        <View key={place} style={styles.line}>
          <Icon icon="bullet" size={12} containerStyle={styles.bullet} />
          <View style={styles.texts}>
            <I18Text text={line} style={styles.text} />
            {translations?.[place] ? (
              <I18Text text={translations[place]} color={COLOR.gray[700]} style={[styles.text, styles.quote]} />
            ) : null}
          </View>
        </View>
      ))}
      <TranslateLink
        translation={translation}
        credit="Translate by"
        icon="googleTranslate"
        color={INK.orange}
        size="xs"
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  bullet: { marginTop: 5 },
  texts: { flex: 1, gap: 4 },
  text: { lineHeight: 22 },
  quote: { borderStartWidth: 3, borderColor: COLOR.gray[300], paddingStart: 10 },
});
