/** The service's pages about what has been: small, and much the same. */
export { default as RateInfoScreen } from './RateInfoScreen';
export { default as RattingHistoryScreen } from './RattingHistoryScreen';
export { default as RoomHistoryScreen } from './RoomHistoryScreen';
