import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { isWebAddress } from '../links/address';
import type { WebViewProps } from './types';

export type { PageState, WebViewProps, WebViewRef } from './types';

const LOCKED_IN = 'allow-scripts allow-forms allow-popups';
const FILL = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 } as const;

/** A frame tells of its page only when that page is the app's own. */
function readPage(frame: HTMLIFrameElement): { url?: string; title: string } {
  try {
    const page = frame.contentWindow;
    return page ? { url: page.location.href, title: page.document.title } : { title: '' };
  } catch {
    return { title: '' };
  }
}

/** A web page inside the app. */
export function WebView({
  ref,
  url,
  isOwnPage,
  label,
  style,
  onProgress,
  onNavigate,
  onLoaded,
  onMessage,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** Pages visited in this frame, and which of them is shown. */
  const [steps, setSteps] = useState({ count: 0, at: 0 });
  const travel = useRef(0);

  const go = (by: 1 | -1) => {
    travel.current = by;
    history.go(by);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => go(-1),
    goForward: () => go(1),
    postMessage: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
  }));

  useEffect(() => {
    if (!onMessage) return;
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  const isOpen = isWebAddress(url);
  useEffect(() => {
    if (isOpen) onProgress?.(0.1);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [url]);
  if (!isOpen) return null;

  const load = () => {
    const at = travel.current ? steps.at + travel.current : steps.at + 1;
    const next = { at, count: travel.current ? steps.count : at };
    travel.current = 0;
    setSteps(next);
    const page = readPage(frame.current as HTMLIFrameElement);
    onProgress?.(1);
    onNavigate?.({ url: page.url ?? (at === 1 ? url : undefined), canGoBack: at > 1, canGoForward: at < next.count });
    onLoaded?.(page.title);
  };
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        src={url}
        title={label}
        sandbox={isOwnPage ? undefined : LOCKED_IN}
        allow="autoplay; fullscreen"
        referrerPolicy="no-referrer"
        onLoad={load}
        style={FILL}
      />
    </View>
  );
}
