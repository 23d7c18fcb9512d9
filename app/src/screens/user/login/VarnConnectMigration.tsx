export { NotBuiltYetModal as VarnConnectMigration } from '../../../components/NotBuiltYet';
