import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { fetchAllTexts, type Language, resources } from '@/i18n';
import { I18Text, Touch } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface LanguageListProps {
  label: string;
  chosen?: string;
  pictureOf: (language: (typeof resources)[Language]) => ReactNode;
  onChoose: (id: Language) => void;
}

/** All languages that the app speaks. Whatever is chosen shows at once, also without a network. */
export function LanguageList({ label, chosen, pictureOf, onChoose }: LanguageListProps) {
  useEffect(() => void fetchAllTexts(), []);
  return (
    <View role="radiogroup" aria-label={label} style={styles.list}>
      {Object.values(resources).map((language) => (
        <Touch
          key={language.id}
          role="radio"
          aria-checked={language.id === chosen}
          onPress={() => onChoose(language.id)}
          style={[styles.row, language.id === chosen && styles.chosen]}
        >
          {pictureOf(language)}
          <I18Text text={language.title} size="md" weight="bold" style={styles.title} />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...column, gap: SPACE.cards },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: SPACE.card,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 16,
  },
  chosen: { borderColor: COLOR.primary[500], backgroundColor: COLOR.primary[100] },
  title: { flex: 1 },
});
