import { type APITypes, type CartDetailsTypes, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import type { ModalRoutes, SalesRoutes } from '#app/routes';

const { selectors } = Store.Sale;

export type ProposalParams = NonNullable<SalesRoutes['VedereviroProposal']>;
export type Match = ModalRoutes['RefusalPurchaseModal'];
export type Offer = {
  service: APITypes.Service;
  firstPackage: APITypes.Package;
  recap: CartDetailsTypes.BookingRecap;
};

/** A link names its match. A direct offer is in the store already, and has no token. */
export function useOffer({ matching_id, token, funnelType }: ProposalParams) {
  const assignment = useSelector(selectors.vedereviroAssignSellersDataSelector);
  const assignedByLink = useSelector(selectors.vedereviroMatchingIdSelector);
  const service = useSelector(selectors.vedereviroJourneySearchServiceSelector);
  const recap = useSelector(selectors.vedereviroBookingRecapSelector);

  const matchingId = matching_id || assignment?.journeySearchInput?.vedereviroMatchingId;
  const match: Match = {
    matchingId,
    token,
    funnelType: funnelType ?? (matchingId && token ? 'resaleStandard' : undefined),
  };

  const firstPackage = service?.packages[0];
  const isOfAnotherMatch = !!matching_id && matching_id !== assignedByLink;
  const offer: Offer | undefined =
    service && firstPackage && recap && !isOfAnotherMatch
      ? { service, firstPackage, recap }
      : undefined;

  return { match, offer };
}
