export { NotBuiltYet as Notifications } from '../../../components/NotBuiltYet';
