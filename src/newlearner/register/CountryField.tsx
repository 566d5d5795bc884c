import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Country } from '@/core/model/records';
import { useAllCountries } from '@/core/store/accessors';
import { fetchCountries } from '@/core/store/configSlice';
import { useAppDispatch } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { Flag, I18Text, Icon, Picker } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { useRegisterInfoPackage } from './useRegisterInfoPackage';

const byName = (one: Country, other: Country): number => (one.name === other.name ? 0 : one.name < other.name ? -1 : 1);

const countryOptions = (countries: readonly Country[]) =>
  countries.toSorted(byName).map(({ code, name }) => ({ value: code, label: name, flag: code, keywords: code }));

/** Looks like the field for the name; the countries are searched in a sheet. */
export function CountryField() {
  const { t } = useTranslation();
  const { answers, answer } = useRegisterInfoPackage();
  const countries = useAllCountries();
  const dispatch = useAppDispatch();
  const isUnknown = countries.length === 0;
  useEffect(() => {
    if (isUnknown) void dispatch(fetchCountries());
  }, [isUnknown, dispatch]);
  const options = useMemo(() => countryOptions(countries), [countries]);
  const chosen = options.find(({ value }) => value === answers.country);
  return (
    <View style={styles.field}>
      <I18Text tx="common.country" preset="formLabel" />
      <Picker
        label={t('common.country')}
        options={options}
        value={answers.country}
        onPick={(country) => answer({ country })}
        style={styles.frame}
      >
        {chosen && <Flag country={chosen.value} size={24} />}
        <I18Text
          text={chosen?.label ?? t('global.enter_country')}
          size={17}
          color={chosen ? undefined : INK.gray}
          numberOfLines={1}
          style={styles.name}
        />
        <Icon icon="caretDown" size={20} />
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  frame: fieldFrame,
  name: { flex: 1 },
});
