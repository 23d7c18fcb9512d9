export { NotBuiltYetModal as PravoxCompatibleModal } from '../../../components/NotBuiltYet';
