import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Divider, I18Text } from '@/ui';
import { INK } from '@/ui/theme';

import { CopyButton } from './CopyButton';
import type { Fact } from './transferFacts';

/** What a transfer has to name, each beside its label. */
export function FactList({ facts }: { facts: readonly Fact[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      {facts.map(({ tx, value, copy }, place) => (
        <Fragment key={tx}>
          {place > 0 && <Divider />}
          <View style={styles.row}>
            <I18Text tx={tx} size="xs" color={INK.gray} style={styles.label} />
            <View style={styles.value}>
              <I18Text text={value} weight="bold" selectable style={styles.text} />
              {copy !== undefined && (
                <CopyButton value={copy} label={`${t('profile.purchasehistory.action_copy')}: ${t(tx)}`} />
              )}
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  /** On a narrow phone the value stands below its label, at 200 % zoom the button below both. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4, minHeight: 24 },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 128 },
  value: {
    flexGrow: 2,
    flexShrink: 1,
    flexBasis: 184,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
  },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
});
