import { StyleSheet, View } from 'react-native';

import { SearchField } from '../field/SearchField';
import { SPACE } from '../layout/space';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { Touch } from '../touch/Touch';

interface SearchBarProps {
  value: string;
  onChange: (text: string) => void;
  /** There is nothing left to clear. */
  onLeave: () => void;
}

/** "Cancel" takes back the search, or leaves where there is none. */
export const SearchBar = ({ value, onChange, onLeave }: SearchBarProps) => (
  <View style={styles.bar}>
    <View style={styles.field}>
      <SearchField placeholderTx="common.search" value={value} onChange={onChange} />
    </View>
    <Touch role="button" onPress={() => (value === '' ? onLeave() : onChange(''))}>
      <I18Text tx="common.cancel" color={INK.blue} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingBottom: 12 },
  field: { flex: 1 },
});
