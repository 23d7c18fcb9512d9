export { notificationPermission } from './notificationPermission.web';
