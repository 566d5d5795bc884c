/** They arrive together: a guest goes from one to the next. */
export { default as ConfirmOTP } from './create-password/ConfirmOTP';
export { default as ConfirmPhoneNumber } from './create-password/ConfirmPhoneNumber';
export { default as CreatePassword } from './create-password/CreatePassword';
export { default as ForgotPasswordScreen } from './forgot-password/ForgotPasswordScreen';
export { default as ResetPassScreen } from './forgot-password/ResetPassScreen';
export { default as LoginScreen } from './login/LoginScreen';
export { default as SignUpScreen } from './sign-up/SignUpScreen';
