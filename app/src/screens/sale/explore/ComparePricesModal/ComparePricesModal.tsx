import { type SaleTypes, Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { needsPriceTable } from '#app/components/search/searchFormModel';
import { useSearchEmail } from '#app/components/search/useSearchEmail';
import { Modal } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers, useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import type { ModalProps } from '#app/routes';
import { ComparePrices } from '#app/ScreenContents';
import { usePivotPrices } from './usePivotPrices';

const { actions, selectors } = Store.Sale;

type Search = SaleTypes.JourneySearchParams;

export function ComparePricesModal({ route }: ModalProps<'ComparePricesModal'>) {
  const { t } = useIntl();
  const params = useSelector(selectors.currentSearchSelector);
  const isSearching = useSelector(selectors.journeySearchStatusSelector) === 'loading';
  const { isFirstLoadRunning, ...prices } = usePivotPrices(params);
  const searches = useSearches(route.params?.nextScreen === 'SearchResults');

  return (
    <Modal fullScreen title={t('comparePrices.title')}>
      <ComparePrices
        {...prices}
        {...searches}
        params={params}
        isLoading={isSearching || isFirstLoadRunning}
      />
    </Modal>
  );
}

/** `opensResults`: the results are not below this modal yet. */
function useSearches(opensResults: boolean) {
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const modals = useModalNavigation();
  const { isOpen, returnToOutbound } = useNavigationHelpers();
  const withEmail = useSearchEmail();

  const compare = (search: Search) => void dispatch(actions.setJourneyParams(withEmail(search)));

  function findTrains(search: Search, onFound: () => void) {
    dispatch(actions.resetSale());
    // The return that lies below belongs to the sale that has ended.
    if (!opensResults) returnToOutbound();
    dispatch(
      actions.fetchJourneys({ params: withEmail(search), saveInHistory: true }, result => {
        if (!isOpen('ComparePricesModal')) return;
        const isCovered = !modals.isFocused();
        // The table stays, and needs the prices again that the reset has cleared.
        if ((isCovered || hasFailed(result)) && search.inboundDate)
          compare({ ...search, isComparePrices: true });
        if (isCovered) return;
        if (hasFailed(result)) return modals.navigate('ErrorModal', { cause: causeOf(result) });
        modals.goBack();
        onFound();
      }),
    );
  }

  const openResults = (view: { isCalendarView: boolean; hadComparePrices?: boolean }) =>
    sales.navigate('SearchResults', { direction: 'outbound', trackingSubKey: 'outbound', ...view });

  return {
    onSubmit: (search: Search) =>
      findTrains(search, () => openResults({ isCalendarView: false, hadComparePrices: true })),

    onSearch(search: Search) {
      if (needsPriceTable(search)) return compare(search);

      // Also when results are below: the sale is reset, so the outbound train is chosen again.
      findTrains(search, () =>
        openResults({ isCalendarView: opensResults && !!search.isComparePrices }),
      );
    },
  };
}
