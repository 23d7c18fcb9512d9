import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';

type ErrorSelector = (state: CommonTypes.RootState) => unknown;

/** Why a request failed, for a page that knows it only from the store. */
export const useCause = (errorSelector: ErrorSelector) =>
  useSelector(Store.Errors.causeSelectorOf(errorSelector));
