import { type RouteProp, useRoute } from '@react-navigation/native';
import { type APITypes, type SaleTypes, Store } from '@zenta/core';
import { View } from 'react-native';
import { Button } from '#app/design-system/buttons/Button';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { Box, RoundedBox } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import type { SearchEngineParams } from '#app/routes';
import { ButtonTravelersSummary } from './ButtonTravelersSummary';
import { DateFields } from './DateFields';
import { isNarrowWindow } from './isNarrowWindow';
import { hasMilitaryPassenger } from './sanitize';
import { checkSearch, type JourneySearchFormState, type SearchFormMode } from './searchFormModel';
import { StationFields } from './StationFields';
import { type SearchForm, useSearchForm } from './useSearchForm';
import { type SearchSources, useSearchIntake } from './useSearchIntake';

export type JourneySearchFormProps = SearchSources &
  Omit<SearchFormMode, 'direction'> & {
    shouldShowSearchHistory?: boolean;
    /** Gets valid values only. */
    onSubmit?(values: SaleTypes.JourneySearchParams): void;
  };

type HostRoute = RouteProp<
  Record<string, (SearchEngineParams & { direction?: APITypes.Direction }) | undefined>
>;

export function JourneySearchForm(props: JourneySearchFormProps) {
  const { isAfterSales, isReturnFixed, isUpdate, shouldShowSearchAnywhere, isFetching } = props;
  const { t } = useIntl();
  const isCramped = useIsLargeType() || isNarrowWindow;
  const routeParams = useRoute<HostRoute>().params;
  // A link can give the home tab a `direction` too, which must lock nothing.
  const direction = (isUpdate && routeParams?.direction) || 'both';

  const form = useSearchForm(
    { direction, isAfterSales, isReturnFixed, isUpdate, shouldShowSearchAnywhere },
    props.savedParams,
  );
  const { search } = form;
  const pickTravelers = useTravelersPicker(form);
  useSearchIntake(form, { ...props, routeParams }, linked => pickTravelers(linked, true));

  const submit = () => {
    // The chosen day may have passed while the form was on the screen.
    const { errors, values } = checkSearch(form.fill({}), form.mode);
    if (values) {
      form.markSent();
      props.onSubmit?.(values);
    }
    form.showErrors(errors);
  };

  const controls = (
    <Controls>
      <StationFields form={form} shouldShowSearchHistory={props.shouldShowSearchHistory} />
      <DateFields form={form} bookingNumber={props.previousParams?.bookingNumber} />
      <View>
        <ButtonTravelersSummary
          accessibleRef={form.refs.passengers}
          leftText={t(`journeySearch.${isCramped ? 'travelersLeftText' : 'travelersSummaryLabel'}`)}
          accessibilityLabel={t('journeySearch.travelersSummaryAccessibility')}
          values={Store.Sale.utils.passengerTypesAndPetsAndBabiesToPax(
            search.passengers,
            search.nbAnimal ?? 0,
            search.nbBabies ?? 0,
          )}
          clickable={form.travelersEditable}
          onPress={() => pickTravelers(search, hasMilitaryPassenger(search.passengers))}
        />
        <Button
          big
          block
          secondary
          label={t(isUpdate ? 'common.refresh' : 'journeySearch.submitButton')}
          loading={isFetching}
          onPress={submit}
        />
      </View>
    </Controls>
  );

  return isUpdate ? <Box paddingBottom="s">{controls}</Box> : <RoundedBox>{controls}</RoundedBox>;
}

function useTravelersPicker({ change, returnFocusTo }: SearchForm) {
  const { navigate } = useModalNavigation();

  return (search: JourneySearchFormState, hasMilitaryCard: boolean) =>
    navigate('TravelersSelectModal', {
      hasMilitaryCard,
      passengers: search.passengers,
      nbAnimal: search.nbAnimal ?? 0,
      nbBabies: search.nbBabies ?? 0,
      handlePassengersChange: (passengers, nbAnimal, nbBabies) =>
        change({ passengers, nbAnimal, nbBabies }),
      handleReturn: returnFocusTo('passengers'),
    });
}

const Controls = styled.View`
  gap: ${activeTheme.spaces.xs}px;
`;
