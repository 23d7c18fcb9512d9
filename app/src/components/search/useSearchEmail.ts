import { type SaleTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';

const { SavedInputs, User } = Store;

/** Returns a search its e-mail: the account's, else its own, else that of the last search. */
export function useSearchEmail() {
  const isAuthenticated = useSelector(User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);
  const lastEmail = useSelector(SavedInputs.selectors.journeySearchSelector)?.email;

  return (search: SaleTypes.JourneySearchParams) => ({
    ...search,
    email: (isAuthenticated && accountEmail) || search.email || lastEmail,
  });
}
