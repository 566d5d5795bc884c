import { StyleSheet, View } from 'react-native';

import { useMachineTranslation } from '@/core/useMachineTranslation';
import { ActivityButton, I18Text, Icon } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** What a word means in English, and an example; each in the learner's language, too, once asked for. */
export function Meaning({ lines }: { lines: readonly string[] }) {
  const { translations, isBusy, translate } = useMachineTranslation(lines);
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
      {translations ? (
        <View style={styles.source}>
          <I18Text text="Translate by " size="xs" color={INK.gray} />
          <Icon icon="googleText" />
        </View>
      ) : (
        <ActivityButton
          label="Translate"
          icon="googleTranslate"
          color={INK.orange}
          size="xs"
          autoSizing
          disabled={isBusy}
          isLoading={isBusy}
          onPress={translate}
          style={styles.translate}
          contentStyle={styles.translateContent}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  bullet: { marginTop: 5 },
  texts: { flex: 1, gap: 4 },
  text: { lineHeight: 22 },
  quote: { borderStartWidth: 3, borderColor: COLOR.gray[300], paddingStart: 10 },
  source: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  /** Its tint under a pointer reaches beyond the words; they stay in line with the others. */
  translate: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 32, marginStart: -8, borderRadius: 16 },
  translateContent: { paddingHorizontal: 8 },
});
