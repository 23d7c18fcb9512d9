export { crashReports } from './crashReports.web';
