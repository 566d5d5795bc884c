import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { backKey, guard, renewGuard } from '../backKey';
import { framePages } from '../backKey/framePages';
import { hostOf, isWebAddress } from '../links/address';
import { network } from '../network';
import { FrameHistory } from './FrameHistory';
import type { WebViewProps } from './types';

export type { PageState, WebViewProps, WebViewRef } from './types';

const LOCKED_IN = 'allow-scripts allow-forms allow-popups';

/** A video's player needs to know its own origin. That must not be the app's. */
const sandboxFor = (url: string, isVideo: boolean): string =>
  isVideo && hostOf(url) !== location.host ? `${LOCKED_IN} allow-same-origin` : LOCKED_IN;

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

/** Tells when a page of the app's own gives way. Any other one does so unseen. */
function onLeaving(frame: HTMLIFrameElement, tell: () => void): void {
  try {
    frame.contentWindow?.addEventListener('beforeunload', tell);
  } catch {
    // The learner sees the next page when it is there.
  }
}

/** A link can also lead to a file or another app, and no page comes. */
const WAITS_FOR_MS = 10_000;

/** The browser has made its steps by then. */
const SETTLED_AFTER_MS = 150;

/** Moves through the history. Should that lead out of the frame's pages, the app stays where it is. */
function travel(by: number, onLeft?: () => void): void {
  const stop = backKey.listen(() => {
    stop();
    // The guard comes back first.
    queueMicrotask(() => onLeft?.());
    return true;
  });
  history.go(by);
  setTimeout(stop, SETTLED_AFTER_MS);
}

/** A web page inside the app. */
export function WebView({
  ref,
  url,
  isOwnPage,
  referrer,
  label,
  style,
  onProgress,
  onNavigate,
  onLoaded,
  onFailed,
  onMessage,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const pages = useRef<FrameHistory>(undefined);

  const tell = (address?: string) => {
    const { past = 0, canGoForward = false } = pages.current ?? {};
    onNavigate?.({ url: address ?? (past === 0 ? url : undefined), canGoBack: past > 0, canGoForward });
  };
  const coming = useRef<ReturnType<typeof setTimeout>>(undefined);
  const arrive = () => {
    clearTimeout(coming.current);
    onProgress?.(1);
  };
  const leave = () => {
    clearTimeout(coming.current);
    onProgress?.(0.1);
    coming.current = setTimeout(arrive, WAITS_FOR_MS);
  };
  useEffect(() => () => clearTimeout(coming.current), []);
  const go = (by: 1 | -1) => {
    leave();
    pages.current?.go(by);
    travel(by, () => {
      arrive();
      pages.current = new FrameHistory(history.length);
      tell();
    });
  };
  useImperativeHandle(ref, () => ({
    goBack: () => go(-1),
    goForward: () => go(1),
    postMessage: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  useEffect(() => {
    if (!onMessage) return;
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  // The browser would keep the pages of a frame that has gone, and its back button would seem to do nothing.
  useEffect(() => {
    const note = () => framePages.leave(pages.current?.past ?? 0);
    window.addEventListener('pagehide', note);
    return () => {
      window.removeEventListener('pagehide', note);
      const { past = 0, canGoForward = false, isCertain = false } = pages.current ?? {};
      // Where it is certain, the very next press counts already.
      if (past > 0 && isCertain) history.go(-past);
      else if (past > 0) travel(-past);
      // The next frame could not tell what lies ahead from its own pages.
      if (past > 0 || canGoForward) renewGuard();
    };
  }, []);

  const isOpen = isWebAddress(url);
  useEffect(() => {
    if (isOpen) onProgress?.(0.1);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [url]);
  if (!isOpen) return null;

  const load = () => {
    const view = frame.current as HTMLIFrameElement;
    if (pages.current) pages.current.load(history.length, document.activeElement === view);
    else {
      guard();
      pages.current = new FrameHistory(history.length);
    }
    // With pages ahead, the next press in the frame has to show: it tells a link from the browser's buttons.
    if (pages.current.canGoForward) view.blur();
    // What loads then is the browser's own message. It tells of no other failure.
    if (network.isOffline()) onFailed?.('unreached');
    const page = readPage(view);
    arrive();
    onLeaving(view, leave);
    tell(page.url);
    onLoaded?.(page.title);
  };
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        src={url}
        title={label}
        sandbox={isOwnPage ? undefined : sandboxFor(url, referrer !== undefined)}
        allow="autoplay; fullscreen"
        referrerPolicy={referrer === undefined ? 'no-referrer' : 'strict-origin'}
        onLoad={load}
        style={FILL}
      />
    </View>
  );
}
