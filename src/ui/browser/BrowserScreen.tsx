import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Config } from '@/core/config';
import { $t } from '@/i18n';
import { hostOf, isWebAddress } from '@/platform/links';
import { type PageState, WebView, type WebViewRef } from '@/platform/webView';

import { ProgressBar } from '../progress/ProgressBar';
import { MessageView } from '../screen/MessageView';
import { Screen } from '../screen/Screen';
import { FooterBrowser } from './FooterBrowser';

export interface BrowserScreenProps {
  /** Absent where the page stands in a sheet: there is no header then. */
  navigation?: { setOptions: (options: { title: string }) => void };
  route?: { params?: { url?: string } };
  url?: string;
}

/** One web page inside the app, with its history and its address. */
export function BrowserScreen({ navigation, route, url = '' }: BrowserScreenProps) {
  const start = route?.params?.url || url;
  const view = useRef<WebViewRef>(null);
  const [progress, setProgress] = useState(0);
  const [page, setPage] = useState<PageState>({ url: start, canGoBack: false, canGoForward: false });

  useLayoutEffect(() => {
    navigation?.setOptions({ title: isWebAddress(start) ? $t('common.webLoading') : '' });
  }, [navigation, start]);

  if (!start) return null;
  if (!isWebAddress(start)) {
    return (
      <Screen>
        <MessageView icon="tavoSorry" tx="error.default" />
      </Screen>
    );
  }
  // Links out of a chat come without a navigator: whatever they lead to stays locked in.
  const isOwnPage = navigation !== undefined && hostOf(start) === hostOf(Config.DOMAIN_URL);
  return (
    <Screen contentContainerStyle={styles.page}>
      <WebView
        ref={view}
        url={start}
        isOwnPage={isOwnPage}
        label={hostOf(start)}
        onProgress={(share) => setProgress(share === 1 ? 0 : share * 100)}
        onNavigate={setPage}
        onLoaded={(title) => navigation?.setOptions({ title: title || hostOf(page.url ?? '') })}
      />
      {progress > 0 && (
        <View style={styles.progress}>
          <ProgressBar percent={progress} label={$t('common.webLoading')} />
        </View>
      )}
      <FooterBrowser
        url={page.url ?? ''}
        isGoBack={page.canGoBack}
        isGoForward={page.canGoForward}
        onGoBack={() => view.current?.goBack()}
        onGoForward={() => view.current?.goForward()}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  progress: { height: 4 },
});
