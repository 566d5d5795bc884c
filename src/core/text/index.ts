export { counted } from './counted';
export { isLongEnough, isPasswordLengthWrong, newPasswordProblem } from './passwords';
export { linesOf } from './linesOf';
export { dollarText, moneyText } from './money';
export { truncateText } from './truncateText';
export { twoDigits } from './twoDigits';
export { regexPhoneNumber, regextEmail, validateName, validatePhoneNumber } from './validators';
