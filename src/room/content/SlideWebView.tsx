import { withToken } from '@/core/session/ownPages';
import { WebView } from '@/platform/webView';

interface SlideWebViewProps {
  slideURL: string;
  onMediaPlaying?: (isPlaying: boolean) => void;
}

/** Under construction: the lesson's slides. */
export const SlideWebView = ({ slideURL }: SlideWebViewProps) => (
  <WebView url={withToken(slideURL, 'api_token')} isOwnPage />
);
