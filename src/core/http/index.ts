export { accepted } from './accepted';
export {
  ApiError,
  Declined,
  errorCodeOf,
  isDeclined,
  isRefusal,
  isSessionOver,
  messageOf,
  noConnection,
} from './ApiError';
export { noVersion, region, v1, v2 } from './clients';
export { type Envelope, isSuccess, replyTo, type Sent, type Success } from './Envelope';
export { expectData } from './expectData';
export { expectSuccess } from './expectSuccess';
export { isUnanswered } from './isUnanswered';
export { forgetQuestions } from './questions';
export { serviceClock } from './serviceClock';
export type { HttpReply } from './transport';
