import * as actions from './actions';

export const PkPasses = { actions };
