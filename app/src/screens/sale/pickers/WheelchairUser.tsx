export { NotBuiltYetModal as WheelchairUser } from '../../../components/NotBuiltYet';
