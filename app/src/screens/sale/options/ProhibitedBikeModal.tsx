export { NotBuiltYetModal as ProhibitedBikeModal } from '../../../components/NotBuiltYet';
