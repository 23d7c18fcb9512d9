export { NotBuiltYet as CheckMailVarnConnectForm } from '../NotBuiltYet';
