export { Zentaland } from './Zentaland';
