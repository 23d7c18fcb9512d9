export { OptionsSelection } from './OptionsSelection';
