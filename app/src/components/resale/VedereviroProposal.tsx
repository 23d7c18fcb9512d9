export { NotBuiltYet as VedereviroProposal } from '../NotBuiltYet';
