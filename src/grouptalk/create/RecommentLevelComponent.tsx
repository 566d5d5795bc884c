import { StyleSheet, View } from 'react-native';

import type { Level } from '@/core/model/records';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, Picker } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { levelLabel } from '../levelLabel';

interface RecommentLevelProps {
  levels: readonly Level[];
  /** The chosen one. */
  level: number;
  setRecommendLevel: (level: number) => void;
}

/** For whom the room is. Without levels to offer the field stays empty. */
export function RecommentLevelComponent({ levels, level, setRecommendLevel }: RecommentLevelProps) {
  const { t } = useTranslation();
  const options = levels.map(({ id, name }) => ({ value: id, label: levelLabel(name) }));
  return (
    <View style={styles.field}>
      <I18Text tx="roomTalk.recommendedLevel" weight="medium" />
      <I18Text tx="roomTalk.recommendedLevelDes" size="xs" color={INK.gray} />
      {options.length === 0 ? (
        <View style={[fieldFrame, styles.frame]} />
      ) : (
        <Picker
          label={t('roomTalk.recommendedLevel')}
          options={options}
          value={level}
          onPick={setRecommendLevel}
          style={[fieldFrame, styles.frame]}
        >
          <I18Text text={options.find(({ value }) => value === level)?.label} size={17} style={styles.value} />
          <Icon icon="chevrondown" size={20} color={INK.gray} />
        </Picker>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 2 },
  frame: { marginTop: 6 },
  value: { flex: 1 },
});
