import { StyleSheet, View } from 'react-native';

import { SuggestsMessage } from '@/chat/composer/SuggestsMessage';
import { TavoSuggestProvider, useTavoSuggestMessage } from '@/chat/composer/TavoSuggestProvider';
import { $toash } from '@/core/notices';
import { Opener } from '@/ui/gallery/Opener';
import { Section } from '@/ui/gallery/Section';

/** Nothing in the app shows them yet. */
export const QuickReplies = () => (
  <Section title="SuggestsMessage">
    <TavoSuggestProvider>
      <ShowPhrases />
      <View style={styles.place}>
        <SuggestsMessage onSend={({ text }) => $toash.show({ type: 'success', text1: text })} />
      </View>
    </TavoSuggestProvider>
  </Section>
);

function ShowPhrases() {
  const { setIsShow } = useTavoSuggestMessage();
  return <Opener label="Quick replies" onPress={() => setIsShow(true)} />;
}

const styles = StyleSheet.create({ place: { width: '100%' } });
