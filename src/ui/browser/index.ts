export { BrowserScreen } from './BrowserScreen';
export { EmbeddedPage } from './EmbeddedPage';
