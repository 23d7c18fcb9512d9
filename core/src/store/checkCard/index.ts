import { checkCard } from './actions';
import { dataSelector, errorSelector, statusSelector } from './selectors';

export const CheckCard = {
  actions: { checkCard },
  selectors: { dataSelector, statusSelector, errorSelector },
};
