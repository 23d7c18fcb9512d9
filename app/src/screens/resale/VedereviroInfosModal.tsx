export { NotBuiltYetModal as VedereviroInfosModal } from '../../components/NotBuiltYet';
