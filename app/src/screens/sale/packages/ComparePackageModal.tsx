export { NotBuiltYetModal as ComparePackageModal } from '../../../components/NotBuiltYet';
