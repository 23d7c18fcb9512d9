import { VedereviroProposal as Body } from '../../../../components/resale/VedereviroProposal';
import { CentredBallsLoader } from '../../../../design-system/loaders/BallsLoader';
import { useModalNavigation } from '../../../../Hooks';
import type { SalesScreenProps } from '../../../../routes';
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
  useAssignment(match);
  useMissingTrainNotice();
  useSeatsReturn(match, isConfirming);

  if (!offer) return <CentredBallsLoader />;

  return (
    <Body
      bookingRecap={offer.recap}
      canCancel={!!match.matchingId}
      isConfirming={isConfirming}
      onConfirm={() => void confirm(offer)}
      onCancel={() => modals.navigate('RefusalPurchaseModal', match)}
    />
  );
}
