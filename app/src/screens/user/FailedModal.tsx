export { NotBuiltYetModal as FailedModal } from '../../components/NotBuiltYet';
