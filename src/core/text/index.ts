export { counted } from './counted';
export { formatTime } from './formatTime';
export { getDayEstimate } from './getDayEstimate';
export { isLongEnough, isPasswordLengthWrong, newPasswordProblem } from './passwords';
export { linesOf } from './linesOf';
export { moneyText } from './moneyText';
export { truncateText } from './truncateText';
export { twoDigits } from './twoDigits';
export { regexPhoneNumber, regextEmail, validateName, validatePhoneNumber } from './validators';
