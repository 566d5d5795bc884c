import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';

import { Icon } from '../icons';
import { INK } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

interface SearchFieldProps extends Pick<TextFieldProps, 'placeholderTx'> {
  value: string;
  onChange: (text: string) => void;
  /** The keyboard's search key. */
  onSubmit?: () => void;
  /** Makes the magnifier a button that puts the results away, or brings them back. */
  onToggle?: () => void;
  areResultsShown?: boolean;
}

/** A field for words to look for, which one press empties. */
export function SearchField({
  value,
  onChange,
  onSubmit,
  onToggle,
  areResultsShown = false,
  placeholderTx,
}: SearchFieldProps) {
  const { t } = useTranslation();
  const toggle = value !== '' &&
    onToggle && { onPress: onToggle, accessibilityLabel: t('common.search'), 'aria-pressed': areResultsShown };
  return (
    <View style={styles.field}>
      <TextField
        placeholderTx={placeholderTx}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        returnKeyType="search"
        left={<Icon icon="search" size={20} color={areResultsShown ? INK.orange : INK.gray} {...toggle} />}
        right={
          value !== '' && (
            <Icon
              icon="close"
              size={20}
              color={INK.gray}
              accessibilityLabel={t('filterMod.clearFilter')}
              onPress={() => onChange('')}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Only the frame: nothing is wrong with what somebody looks for, so it keeps no room to say so. */
  field: { height: 52 },
});
