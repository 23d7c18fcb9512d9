export { InputSearch } from './InputSearch';
export { useAnywhereStation } from './useAnywhereStation';
