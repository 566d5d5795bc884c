import { Icon, TextField } from '@/ui';
import { INK } from '@/ui/theme';

interface EmailFieldProps {
  value: string;
  onChangeText: (email: string) => void;
  onSubmitEditing?: () => void;
}

export const EmailField = (field: EmailFieldProps) => (
  <TextField
    {...field}
    placeholderTx="profile.profile_infomation.profile_email"
    inputMode="email"
    autoComplete="email"
    left={<Icon icon="gtMail" size={20} color={INK.gray} />}
  />
);
