import { type CommonTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';

type ErrorSelector = (state: CommonTypes.RootState) => unknown;

/** What a request has failed of, for a page that knows its failure only from the store. */
export const useCause = (errorSelector: ErrorSelector) =>
  useSelector(Store.Errors.causeSelectorOf(errorSelector));
