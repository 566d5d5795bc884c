import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { I18Text, type TextWeight } from '../text/I18Text';

export interface ProfileButtonProps {
  title: string;
  backgroundColor?: string;
  color?: string;
  alignSelf?: ViewStyle['alignSelf'];
  weight?: TextWeight;
  onPress?: () => void;
}

/** A rounded text button. */
export const ProfileButton = ({ title, backgroundColor, color, alignSelf, weight, onPress }: ProfileButtonProps) => (
  <Pressable role="button" onPress={onPress} style={[styles.button, { backgroundColor, alignSelf }]}>
    <I18Text text={title} color={color} weight={weight} align="center" style={styles.label} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', borderRadius: 20, marginVertical: 16, paddingHorizontal: 16, paddingVertical: 8 },
  label: { fontSize: 16 },
});
