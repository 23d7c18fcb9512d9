export { NotBuiltYet as CheckVarnConnect } from '../../../components/NotBuiltYet';
