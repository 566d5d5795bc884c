import { useState } from 'react';

import { useTranslation } from '@/i18n';

import { Icon } from '../icons';
import { useIsZoomed } from '../layout/useIsZoomed';
import { INK } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

/** A hidden text with an eye that shows it. */
export function PasswordField(field: Omit<TextFieldProps, 'right' | 'secureTextEntry' | 'multiline'>) {
  const { t } = useTranslation();
  const [isShown, setShown] = useState(false);
  const isZoomed = useIsZoomed();
  return (
    <TextField
      left={!isZoomed && <Icon icon="lock" size={20} color={INK.gray} />}
      {...field}
      secureTextEntry={!isShown}
      right={
        <Icon
          icon={isShown ? 'hidePassword' : 'previewPassword'}
          size={22}
          color={INK.gray}
          accessibilityLabel={t('auth.showPassword')}
          aria-pressed={isShown}
          onPress={() => setShown(!isShown)}
        />
      }
    />
  );
}
