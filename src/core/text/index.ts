export { getDayEstimate } from './getDayEstimate';
export { truncateText } from './truncateText';
export { regexPhoneNumber, regextEmail, validateName, validatePhoneNumber } from './validators';
