export { NotBuiltYet as TrafficInfo } from '../../../components/NotBuiltYet';
