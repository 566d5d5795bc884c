import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '../button/CloseButton';
import { Icon, type IconName } from '../icons';
import { Divider } from '../layout/Divider';
import { SPACE } from '../layout/space';
import { I18Text, type I18TextProps } from '../text/I18Text';
import { SheetTitle } from './SheetTitle';

interface SheetHeaderProps extends Pick<I18TextProps, 'tx' | 'text'> {
  icon?: IconName;
  onClose: () => void;
  /** Of the way out. */
  closeTestID?: string;
}

/** The top of a sheet to read or work in: its title and the way out. What lies below it scrolls. */
export const SheetHeader = ({ icon, onClose, closeTestID, ...title }: SheetHeaderProps) => (
  <>
    <View style={styles.row}>
      {icon && <Icon icon={icon} size={24} />}
      <I18Text {...title} id={useContext(SheetTitle)} role="heading" weight="medium" size="md" style={styles.title} />
      <CloseButton testID={closeTestID} onPress={onClose} />
    </View>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingBottom: 12 },
  title: { flex: 1 },
});
