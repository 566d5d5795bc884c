export {
  ApiError,
  Declined,
  errorCodeOf,
  isDeclined,
  isRefusal,
  isSessionOver,
  isUnanswered,
  messageOf,
  noConnection,
  SessionOver,
} from './ApiError';
export { noVersion, region, v1, v2 } from './clients';
export {
  accepted,
  type Envelope,
  expectData,
  expectSuccess,
  isSuccess,
  replyTo,
  type Sent,
  type Success,
} from './Envelope';
export { forgetQuestions } from './questions';
export { serviceClock } from './serviceClock';
export type { HttpReply } from './transport';
