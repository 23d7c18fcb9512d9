import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Registration } from '../../../api/operations/resale';
import { restarted, type RequestState } from '../../request';
import * as actions from './actions';

type Responses = { sellerSignUp?: Registration; sellerCancelRegistration?: Registration };
type SellerState = RequestState<Responses> & { data: Responses };

const INITIAL_STATE: SellerState = { data: {} };

const textOf = (failure: actions.SellerFailure) =>
  typeof failure === 'string' ? failure : failure.messageFront;

const keptAs =
  (name: keyof Responses) =>
  (
    { data }: SellerState,
    { payload, error }: ReturnType<typeof actions.sellerSignedUp>,
  ): SellerState =>
    error
      ? { status: 'error', error: textOf(payload), data }
      : { status: 'success', data: { ...data, [name]: payload } };

export const vedereviroReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(actions.sellerSignedUp, keptAs('sellerSignUp'));
  builder.addCase(actions.sellerCanceledRegistration, keptAs('sellerCancelRegistration'));
  builder.addCase(actions.resetVedereviro, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(actions.sellerSignUp, actions.sellerCancelRegistration), restarted);
});
