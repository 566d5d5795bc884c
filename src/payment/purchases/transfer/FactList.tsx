import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Divider, I18Text } from '@/ui';
import { INK } from '@/ui/theme';

import { CopyButton } from './CopyButton';
import type { Fact } from './transferFacts';

/** What a transfer has to name, each with its label. */
export function FactList({ facts }: { facts: readonly Fact[] }) {
  const { t } = useTranslation();
  return facts.map(({ tx, value, copy }, place) => (
    <Fragment key={tx}>
      {place > 0 && <Divider />}
      <View style={styles.row}>
        <View style={styles.texts}>
          <I18Text tx={tx} size="xs" color={INK.gray} />
          <I18Text text={value} weight="bold" selectable />
        </View>
        {copy !== undefined && (
          <CopyButton value={copy} label={`${t('profile.purchasehistory.action_copy')}: ${t(tx)}`} />
        )}
      </View>
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  /** At 200 % zoom the button stands below its value. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 4 },
});
