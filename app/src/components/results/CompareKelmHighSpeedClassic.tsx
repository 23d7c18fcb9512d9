export { NotBuiltYet as CompareKelmHighSpeedClassic } from '../NotBuiltYet';
