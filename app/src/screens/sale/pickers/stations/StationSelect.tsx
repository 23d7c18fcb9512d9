import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { MissingData } from '#app/components/failures/MissingData';
import { InputSearch, Modal } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps, StationSelectParams } from '#app/routes';
import { useFinishPicking } from '../useFinishPicking';
import { useNearbyStations } from './useNearbyStations';
import { useStationLists } from './useStationLists';

function fieldOf({ type, isFavoriteOrigin }: StationSelectParams) {
  if (type === 'destination') return 'destinationField';
  return isFavoriteOrigin ? 'favoriteOriginField' : 'originField';
}

export function StationSelect({ route: { params } }: ModalProps<'StationSelectModal'>) {
  const { t } = useIntl();
  const isListMissing = useSelector(Store.Stations.selectors.areStationsMissingSelector);
  const lists = useStationLists(params);
  const nearby = useNearbyStations(params.type, params.originStation);
  const finish = useFinishPicking(params.handleReturn);
  const texts = t(`journeySearch.form.${fieldOf(params)}`);

  return (
    <Modal fullScreen title={texts.label} onClose={params.handleReturn}>
      <InputSearch
        problem={isListMissing ? <MissingData name="stations" /> : undefined}
        {...lists}
        placeholder={texts.placeholder}
        topResultsLabel={t('journeySearch.stationLists.topStations')}
        allResultsLabel={t('journeySearch.stationLists.allStations')}
        noDataTranslation={t('journeySearch.emptyStations')}
        iconName={params.type === 'origin' ? 'location16' : 'destination16'}
        selectedItem={params.selectedStation}
        hideAgglomeration={params.hideAgglomeration}
        hideGeolocation={params.hideGeolocation}
        shouldShowSearchAnywhere={params.shouldShowSearchAnywhere}
        getCurrentPosition={nearby.getCurrentPosition}
        nearbyStations={nearby.nearbyStationsData}
        errorMessage={nearby.getErrorMessage()}
        onChange={station => finish(() => params.handleStationChange(station))}
        onSelectSearchHistory={item => finish(() => params.handleSelectSearchHistory?.(item))}
      />
    </Modal>
  );
}
