import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';

import { ChasingDots } from '../icons/ChasingDots';
import { Motion } from '../motion';
import { COLOR } from '../theme';

/** Lies over what a search has found so far. A quick answer needs none. */
export function SearchSpinner({ isShown }: { isShown: boolean }) {
  const { t } = useTranslation();
  return (
    <Motion isShown={isShown} delay={150} style={styles.spinner}>
      <View role="progressbar" aria-label={t('common.webLoading')}>
        <ChasingDots size={40} color={COLOR.primary[500]} />
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', top: 40, alignSelf: 'center', pointerEvents: 'none' },
});
