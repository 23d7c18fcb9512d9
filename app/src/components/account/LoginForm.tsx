export { NotBuiltYet as LoginForm } from '../NotBuiltYet';
