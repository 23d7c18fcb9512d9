import { GroupBanner } from '#app/components/search/GroupBanner';
import {
  formValuesToPassengers,
  passengersAndPetsToFormValues,
  validateOnlyPax,
} from '#app/components/search/travelersForm';
import { hasHomeBar } from '#app/design-system/platformHelpers';
import { Box, Dividers } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { Button, Form, Modal, ScrollView, useForm, useFormState } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { ModalProps, TravelersFormValues } from '#app/routes';
import { useFinishPicking } from '../useFinishPicking';
import { DiscountCardList } from './DiscountCardList';
import { MilitaryCardRow, WheelchairRow } from './SwitchRows';
import { TravelerRow } from './TravelerRow';

export function TravelersSelect({ route: { params } }: ModalProps<'TravelersSelectModal'>) {
  const { t } = useIntl();
  const finish = useFinishPicking(params.handleReturn);
  const form = useForm<TravelersFormValues>({
    followsInitialValues: true,
    initialValues: {
      ...passengersAndPetsToFormValues(params.passengers, params.nbAnimal, params.nbBabies),
      discountCard: !!params.hasMilitaryCard,
    },
    validate: validateOnlyPax,
    onSubmit: values =>
      finish(() =>
        params.handlePassengersChange(formValuesToPassengers(values), values.pets, values.nbBabies),
      ),
  });
  const { discountCard, wheelchairUser } = useFormState(form, state => state.values);
  const isGroup = useFormState(form, state => Object.values(state.errors).includes('maxPAX'));

  return (
    <Modal
      fullScreen
      title={t('journeySearch.travelersSummaryLabel')}
      onClose={params.handleReturn}
    >
      <Form form={form}>
        <Page>
          {isGroup ? <GroupBanner /> : null}
          <ScrollView alwaysBounceVertical={false}>
            <Box paddingHorizontal="xs">
              <TravelerRow form={form} name="adults" />
              {discountCard ? (
                <DiscountCardList form={form} type="adults" wheelchairUser={wheelchairUser} />
              ) : null}
              <Dividers.Horizontal />
              <TravelerRow form={form} name="children" />
              <Dividers.Horizontal />
              <TravelerRow form={form} name="nbBabies" />
              <Dividers.Horizontal />
              <TravelerRow form={form} name="pets" />
              <Dividers.Horizontal />
              <MilitaryCardRow form={form} />
              <Dividers.Horizontal />
              <WheelchairRow form={form} />
            </Box>
          </ScrollView>
          <Box padding="xs" paddingBottom={hasHomeBar() ? 'l' : 'xs'}>
            <Button submit big block secondary label={t('journeySearch.travelers.submit')} />
          </Box>
        </Page>
      </Form>
    </Modal>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${activeTheme.colors.common.white};
`;
