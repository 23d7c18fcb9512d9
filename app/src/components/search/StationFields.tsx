import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import styled, { zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { PickerField } from './PickerField';
import { originChange } from './searchFormModel';
import { SwapButton } from './SwapButton';
import type { SearchForm } from './useSearchForm';

type Props = { form: SearchForm; shouldShowSearchHistory?: boolean };

export function StationFields({ form, shouldShowSearchHistory }: Props) {
  const { t } = useIntl();
  const { navigate } = useModalNavigation();
  const { search, mode, refs, change } = form;
  const { originStation, destinationStation } = search;

  const pickOrigin = () =>
    navigate('StationSelectModal', {
      type: 'origin',
      selectedStation: originStation,
      shouldShowSearchHistory,
      handleStationChange: station =>
        change(current => originChange(current, station, mode.isAfterSales)),
      handleSelectSearchHistory: entry =>
        change({
          originStation: entry.originStation,
          destinationStation: entry.destinationStation,
          outboundDate: entry.inFutureOutboundDate,
          inboundDate: entry.inFutureInboundDate,
        }),
      handleReturn: form.returnFocusTo('origin'),
    });

  const pickDestination = () => {
    if (!originStation) return form.showErrors({ origin: t('form.errors.mandatory') });

    navigate('StationSelectModal', {
      type: 'destination',
      originStation,
      selectedStation: destinationStation,
      shouldShowSearchAnywhere: mode.shouldShowSearchAnywhere,
      handleStationChange: station => change({ destinationStation: station }),
      handleReturn: form.returnFocusTo('destination'),
    });
  };

  const swap = () =>
    change({ originStation: destinationStation, destinationStation: originStation });

  return (
    <Pair>
      <PickerField
        accessibleRef={refs.origin}
        accessibilityLabel={t('form.origin.label')}
        placeholder={t('form.origin.placeholder')}
        leftIcon="location16"
        value={originStation?.name}
        isValid={!!originStation?.name}
        errorMessage={form.errorTextOf('origin')}
        onPress={pickOrigin}
      />
      <SwapButton disabled={!form.swapEnabled} onPress={swap} />
      <PickerField
        accessibleRef={refs.destination}
        accessibilityLabel={t('form.destination.label')}
        placeholder={t('form.destination.placeholder')}
        leftIcon="destination16"
        value={destinationStation?.name}
        isValid={!!destinationStation?.name}
        isLocked={!form.destinationEditable}
        errorMessage={form.errorTextOf('destination')}
        onPress={pickDestination}
      />
    </Pair>
  );
}

// The destination's error overlaps the date fields, and must be drawn above them.
const Pair = styled.View`
  z-index: ${zIndex.stratospheric};
`;
