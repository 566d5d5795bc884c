import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppDispatch } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { type Language, resources, useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';

import { Icon } from '../icons';
import { PickerMenu } from '../picker/PickerMenu';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';

const languages = Object.values(resources).map(({ id, icon, title }) => ({ value: id, icon, label: title }));

/** The language switch in the corner of the welcome screens. */
export const ChangeLanguage = memo(function ChangeLanguage() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [current, setCurrent] = useState(getAppLanguage);
  const pick = (id: Language) => {
    dispatch(UserActions.changeLang(id));
    setCurrent(id);
  };
  const shown = languages.find(({ value }) => value === current);
  const code = shown?.value.toUpperCase();

  return (
    <PickerMenu
      label={t('menu.language')}
      options={languages}
      value={shown?.value}
      code={code}
      onPick={pick}
      dim={0.5}
      testID="changeLanguage"
      style={[styles.button, { top: top + 10 }]}
    >
      {shown && <I18Text text={code} weight="bold" color={COLOR.white} />}
      {shown && <Icon icon={shown.icon} size={24} />}
    </PickerMenu>
  );
});

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    end: 16,
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingStart: 12,
    paddingEnd: 4,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
