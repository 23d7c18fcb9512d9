export { NotBuiltYet as NextPackageSelection } from '../NotBuiltYet';
