import { ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Divider, I18Text, Icon, InputFrame, KeyboardScrollView, RoundButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK, weightStyle } from '@/ui/theme';

import { LanguagePicker } from './LanguagePicker';
import { useTranslate } from './TranslateProvider';

const PLACEHOLDER = 'Nhập văn bản';

/** What the learner can't say yet, above in one language and below in the other. */
export function TranslateTab() {
  const { t } = useTranslation();
  const { translator, sourceLang, targetLang, inputText, outputText, isTranslating } = useTranslate();
  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <View style={styles.half}>
        <View style={styles.line}>
          <LanguagePicker language={sourceLang} except={targetLang} onPick={translator.setSourceLang} />
          {inputText !== '' && (
            <Icon
              icon="close"
              size={24}
              accessibilityLabel={t('room.clearText')}
              onPress={() => translator.setInputText('')}
            />
          )}
        </View>
        <InputFrame style={styles.field}>
          <TextInput
            value={inputText}
            onChangeText={translator.setInputText}
            placeholder={PLACEHOLDER}
            placeholderTextColor={INK.gray}
            aria-label={sourceLang?.name ?? PLACEHOLDER}
            multiline
            autoCorrect={false}
            autoComplete="off"
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            allowFontScaling={false}
            style={[styles.text, styles.input, weightStyle('normal', inputText || PLACEHOLDER)]}
          />
        </InputFrame>
      </View>
      <View style={styles.between}>
        <Divider />
        <RoundButton
          icon="switch"
          accessibilityLabel={t('room.swapLanguages')}
          diameter={BUTTON}
          color={COLOR.white}
          backgroundColor={COLOR.blue}
          onPress={translator.swap}
          containerStyle={styles.swap}
        />
      </View>
      <View style={[styles.half, styles.lower]}>
        <View style={styles.line}>
          <LanguagePicker language={targetLang} except={sourceLang} onPick={translator.setTargetLang} />
        </View>
        <ScrollView nestedScrollEnabled style={styles.output}>
          <I18Text
            text={outputText}
            color={isTranslating ? INK.gray : COLOR.gray[900]}
            aria-live="polite"
            selectable
            style={styles.text}
          />
        </ScrollView>
      </View>
    </KeyboardScrollView>
  );
}

const BUTTON = 44;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: 4 },
  // Equally high, however much stands in them, and never lower than a line of text needs.
  half: { flexGrow: 1, flexBasis: 95, paddingHorizontal: SPACE.page },
  // The button between the halves covers no text.
  lower: { paddingTop: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  text: { fontSize: 22, lineHeight: 30 },
  /** Its frame shows only while somebody types: the text stands at the page's edge, as all others. */
  field: {
    flex: 1,
    marginHorizontal: -9,
    marginBottom: BUTTON / 2,
    paddingHorizontal: 8,
    paddingTop: 4,
    borderColor: COLOR.transparent,
    borderRadius: 12,
  },
  input: {
    flex: 1,
    minHeight: 0,
    color: COLOR.gray[900],
    textAlignVertical: 'top',
    outlineStyle: 'none',
  } as object,
  output: { flex: 1 },
  // Above both halves, or the lower one would take the presses on the button's lower half.
  between: { zIndex: 1 },
  swap: { position: 'absolute', alignSelf: 'center', top: -BUTTON / 2 },
});
