export { RecaptchaCheck } from './recaptcha.web';
