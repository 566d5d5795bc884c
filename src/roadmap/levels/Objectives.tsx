import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface ObjectivesProps {
  tx: TranslationKey;
  icon: IconName;
  objectives: readonly string[];
}

/** What the learner will be able to do after a level. */
export const Objectives = ({ tx, icon, objectives }: ObjectivesProps) =>
  objectives.length > 0 && (
    <View style={styles.card}>
      <I18Text tx={tx} role="heading" aria-level={3} weight="medium" />
      {objectives.map((objective, index) => (
        <View key={index} style={styles.line}>
          <Icon icon={icon} size={20} />
          <I18Text text={objective} style={styles.text} />
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: 12, padding: SPACE.card, borderRadius: 16, backgroundColor: COLOR.white },
  line: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
