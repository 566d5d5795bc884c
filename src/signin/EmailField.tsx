import { Icon, TextField } from '@/ui';
import { INK } from '@/ui/theme';

interface EmailFieldProps {
  value: string;
  onChangeText: (email: string) => void;
  onSubmitEditing?: () => void;
  /** "username" where a password manager knows the account. */
  autoComplete?: 'email' | 'username';
}

export const EmailField = (field: EmailFieldProps) => (
  <TextField
    autoComplete="email"
    {...field}
    placeholderTx="profile.profile_infomation.profile_email"
    inputMode="email"
    left={<Icon icon="gtMail" size={20} color={INK.gray} />}
  />
);
