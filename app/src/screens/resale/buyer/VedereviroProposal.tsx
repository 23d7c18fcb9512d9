export { NotBuiltYet as VedereviroProposal } from '../../../components/NotBuiltYet';
