export { NotBuiltYet as Notification } from '../../../components/NotBuiltYet';
