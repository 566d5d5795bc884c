export { counted } from './counted';
export { dollarText } from './dollarText';
export { isLongEnough, isPasswordLengthWrong, newPasswordProblem } from './passwords';
export { linesOf } from './linesOf';
export { moneyText } from './moneyText';
export { truncateText } from './truncateText';
export { twoDigits } from './twoDigits';
export { regexPhoneNumber, regextEmail, validateName, validatePhoneNumber } from './validators';
