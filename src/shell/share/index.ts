export { copyText } from './copyText';
export { shareMessage } from './shareMessage';
