export { NotBuiltYet as ContactForm } from '../../../components/NotBuiltYet';
