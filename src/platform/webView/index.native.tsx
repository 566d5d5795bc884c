import { useImperativeHandle, useRef } from 'react';
import NativeWebView from 'react-native-webview';

import { isWebAddress } from '../links/address';
import type { WebViewProps } from './types';

export type { PageState, WebViewProps, WebViewRef } from './types';

/** Hands on what the page posts to its window, as a browser's frame would. */
const LISTEN = `window.addEventListener('message', ({ data }) => {
  if (typeof data === 'string') window.ReactNativeWebView.postMessage(data);
}, true); true;`;

const script = (text: string, origin: string) =>
  `window.postMessage(${JSON.stringify(text)}, ${JSON.stringify(origin)}); true;`;

/** A web page inside the app. */
export function WebView({ ref, url, label, style, onProgress, onNavigate, onLoaded, onMessage }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    postMessage: (text, origin) => view.current?.injectJavaScript(script(text, origin)),
  }));
  if (!isWebAddress(url)) return null;
  return (
    <NativeWebView<object>
      ref={view}
      source={{ uri: url }}
      originWhitelist={['http://*', 'https://*']}
      startInLoadingState
      allowsBackForwardNavigationGestures
      allowsInlineMediaPlayback
      accessibilityLabel={label}
      style={style}
      injectedJavaScript={onMessage && LISTEN}
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
      onNavigationStateChange={(state) => onNavigate?.(state)}
      onLoadEnd={({ nativeEvent }) => onLoaded?.(nativeEvent.title)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
