import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { noConnection } from '@/core/http/ApiError';
import { isOwnPage } from '@/core/session/ownPages';
import { $t } from '@/i18n';
import { isWebAddress } from '@/platform/links';
import { WebView } from '@/platform/webView';

import { ChasingDots } from '../icons/ChasingDots';
import { Motion } from '../motion';
import { FailureView } from '../screen/FailureView';

interface EmbeddedPageProps {
  /** Undefined as long as nobody knows it; what is no web address leaves the place empty. */
  url: string | undefined;
  /** The accessible name. */
  label: string;
  /** A page of the service, though it isn't told who the learner is. */
  isOwn?: boolean;
  /** Why the address could not be had. */
  error?: unknown;
  /** Asks for the address again. */
  onRetry?: () => void;
  onLoaded?: (title: string) => void;
  /** Each address that the page goes through, as far as it is known. */
  onAddress?: (address: string) => void;
}

/** A web page that the service keeps for one event. It shows that it is loading, and can be tried again. */
export function EmbeddedPage({ url, label, isOwn = false, error, onRetry, onLoaded, onAddress }: EmbeddedPageProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'unreached' | 'broken'>('loading');
  if (error || state === 'unreached' || state === 'broken') {
    const retry = () => {
      setState('loading');
      if (error) onRetry?.();
    };
    // It may not fit into a low panel.
    return (
      <ScrollView bounces={false} contentContainerStyle={styles.failure}>
        <FailureView isQuiet error={state === 'unreached' ? noConnection() : error} onRetry={retry} />
      </ScrollView>
    );
  }
  const isComing = state === 'loading' && (url === undefined || isWebAddress(url));
  const loaded = (title: string) => {
    setState((now) => (now === 'loading' ? 'shown' : now));
    onLoaded?.(title);
  };
  return (
    <View style={styles.page}>
      <WebView
        url={url ?? ''}
        isOwnPage={isOwn || isOwnPage(url ?? '')}
        label={label}
        onLoaded={loaded}
        onNavigate={(page) => page.url && onAddress?.(page.url)}
        onFailed={setState}
      />
      <Motion isShown={isComing} delay={300} style={styles.sign} pointerEvents="none">
        <View role="progressbar" aria-label={$t('common.webLoading')}>
          <ChasingDots size={32} />
        </View>
      </Motion>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flexGrow: 1 },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
