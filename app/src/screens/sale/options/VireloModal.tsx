export { NotBuiltYetModal as VireloModal } from '../../../components/NotBuiltYet';
