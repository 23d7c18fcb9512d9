export { NotBuiltYetModal as VarnConnectCguApprovals } from '../../../components/NotBuiltYet';
