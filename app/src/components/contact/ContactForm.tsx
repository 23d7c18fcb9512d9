export { NotBuiltYet as ContactForm } from '../NotBuiltYet';
