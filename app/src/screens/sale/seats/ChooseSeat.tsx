export { NotBuiltYetModal as ChooseSeat } from '../../../components/NotBuiltYet';
