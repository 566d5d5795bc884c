import { View } from 'react-native';

import { GradientText } from '../text/GradientText';
import { $sizeStyles, I18Text } from '../text/I18Text';
import { I18TextMarkdown } from '../text/I18TextMarkdown';
import { TranslateLink } from '../text/TranslateLink';
import { Section } from './Section';

const SIZES = Object.keys($sizeStyles) as (keyof typeof $sizeStyles)[];

const untranslated = { isBusy: false, translate: () => undefined };

export const Texts = () => (
  <Section title="I18Text, GradientText, I18TextMarkdown, TranslateLink">
    <View style={{ flexShrink: 1 }}>
      {SIZES.map((size) => (
        <I18Text key={size} size={size} text={`Practise speaking, ${size}`} />
      ))}
    </View>
    <View>
      {(['normal', 'black', 'medium', 'bold'] as const).map((weight) => (
        <I18Text key={weight} weight={weight} text={`Weight ${weight}`} />
      ))}
      <GradientText text="10" size={64} weight="bold" />
    </View>
    <View style={{ flexBasis: 300, flexShrink: 1, gap: 12 }}>
      <I18TextMarkdown tx="common.privacy" align="center" sizes={{ body: 'xs' }} />
      <I18TextMarkdown tx="relation.blockModTitle" txOptions={{ mod: '[Anna](https://x.example)' }} />
      <I18TextMarkdown text="[A script](javascript:document.title='opened') opens nothing, [a page](https://tavo.example) does." />
      <I18TextMarkdown text={'A first paragraph\nof **two** lines.\n\nA second one.'} />
      <TranslateLink translation={untranslated} credit="Translated by" icon="translateicon" />
      <TranslateLink translation={{ ...untranslated, translations: [] }} credit="Translated by" />
    </View>
  </Section>
);
