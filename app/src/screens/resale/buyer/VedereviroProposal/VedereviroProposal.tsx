import { useIsFocused } from '@react-navigation/native';
import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { VedereviroProposal as Body } from '#app/ScreenContents';
import { CentredBallsLoader } from '#app/design-system/loaders/BallsLoader';
import { useModalNavigation } from '#app/Hooks';
import type { SalesScreenProps } from '#app/routes';
import { useAssignment } from './useAssignment';
import { useConfirmation } from './useConfirmation';
import { useMissingTrainNotice } from './useMissingTrainNotice';
import { type ProposalParams, useOffer } from './useOffer';
import { useSeatsReturn } from './useSeatsReturn';

export function VedereviroProposal({ route }: SalesScreenProps<'VedereviroProposal'>) {
  const { params = {} } = route;
  // Another link is another proposal: no response that is meant for this one may reach it.
  return <Proposal key={`${params.matching_id} ${params.token}`} {...params} />;
}

function Proposal(params: ProposalParams) {
  const modals = useModalNavigation();
  const { match, offer } = useOffer(params);
  const { confirm, isConfirming } = useConfirmation(match);
  const { isAssigning, assignAgain } = useAssignment(match);
  const isLoading = useSelector(Store.Sale.selectors.vedereviroIsLoadingSelector) || isAssigning;
  const cause = useCause(Store.Sale.selectors.vedereviroErrorMessageSelector);
  const search = useSelector(Store.Sale.selectors.journeySearchParamsSelector);
  const isFocused = useIsFocused();
  useMissingTrainNotice();
  useSeatsReturn(match, isConfirming);

  // Under an error modal, the panel would repeat its text.
  if (!offer && (isLoading || !isFocused)) return <CentredBallsLoader />;
  // A direct offer is asked for again from the results.
  if (!offer)
    return <NetworkProblem cause={cause} onRefresh={assignAgain ?? (() => modals.goBack())} />;

  return (
    <Body
      bookingRecap={offer.recap}
      nbAnimal={search?.nbAnimal}
      canCancel={!!match.matchingId}
      isConfirming={isConfirming}
      onConfirm={() => void confirm(offer)}
      onCancel={() => modals.navigate('RefusalPurchaseModal', match)}
    />
  );
}
