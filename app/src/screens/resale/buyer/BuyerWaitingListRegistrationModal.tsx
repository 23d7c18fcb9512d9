import { Store, Utils } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { ResaleDialog } from '#app/components/resale/ResaleDialog';
import { Button } from '#app/DesignSystem';
import { useRootTabNavigation, useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';

const { actions, selectors } = Store.Sale;

export function BuyerWaitingListRegistrationModal({
  route: { params },
}: ModalProps<'BuyerWaitingListRegistrationModal'>) {
  const { waitingSlot: rank, direction, email, funnelType } = params;
  const { t } = useIntl();
  const texts = t('common.modal.buyerConfirmation');
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const tabs = useRootTabNavigation();
  const search = useSelector(selectors.journeySearchParamsSelector);

  // With the address in the search, the train's card shows the traveller's rank.
  const searchAgain = () => {
    if (search)
      dispatch(actions.fetchJourneys({ params: { ...search, email }, saveInHistory: false }));
  };
  const goHome = () => {
    searchAgain();
    tabs.navigate('SearchEngine', {});
  };
  const showResults = () => {
    searchAgain();
    sales.navigate('SearchResults', { direction, trackingSubKey: direction, funnelType });
  };

  const ordinal = t(`common.ordinal.${Utils.ordinal(rank)}`);

  return (
    <ResaleDialog
      icon="validCheck48"
      title={t('common.modal.buyerConfirmation.title', { rank, ordinal })}
      paragraphs={texts.content}
      onEscape={searchAgain}
    >
      <Button label={texts.retry} onPress={goHome} />
      <Button outlined label={texts.continue} onPress={showResults} />
    </ResaleDialog>
  );
}
