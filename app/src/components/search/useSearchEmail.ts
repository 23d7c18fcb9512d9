import { type SaleTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';

const { SavedInputs, User } = Store;

/** Adds an e-mail to a search: the account's, else its own, else that of the last search. */
export function useSearchEmail() {
  const isAuthenticated = useSelector(User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);
  const lastEmail = useSelector(SavedInputs.selectors.journeySearchSelector)?.email;

  return (search: SaleTypes.JourneySearchParams) => ({
    ...search,
    email: (isAuthenticated && accountEmail) || search.email || lastEmail,
  });
}
