export { NotBuiltYetModal as CompareKelmZentaClassic } from '../../../components/NotBuiltYet';
