import * as actions from './actions';

export const Payment = { actions };
