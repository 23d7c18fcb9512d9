export { VedereviroProposal } from './VedereviroProposal';
