export { NotBuiltYet as PackageSelection } from '../../../components/NotBuiltYet';
