export { NotBuiltYet as TrafficInfoResults } from '../../../components/NotBuiltYet';
