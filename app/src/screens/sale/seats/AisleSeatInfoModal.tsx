export { NotBuiltYetModal as AisleSeatInfoModal } from '../../../components/NotBuiltYet';
