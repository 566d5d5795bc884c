import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoomModerator } from '@/core/model/roomRecords';
import { Flag, I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { AudioIndicatorView } from './AudioIndicatorView';

interface PersonNameProps {
  person?: Pick<RoomModerator, 'name' | 'country'>;
  /** As the channel knows them. */
  uid: number;
  children?: ReactNode;
}

/** Who it is, and whether they talk. */
export const PersonName = ({ person, uid, children }: PersonNameProps) => (
  <View style={styles.row}>
    <AudioIndicatorView uid={uid} />
    <View style={styles.name}>
      <I18Text
        text={person?.name}
        size="xs"
        weight="medium"
        color={COLOR.white}
        numberOfLines={1}
        style={styles.text}
      />
      <Flag country={person?.country ?? ''} size={16} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
