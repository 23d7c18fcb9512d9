import type { JourneySearchTypes } from '@zenta/core';
import { setDiscountCard } from '#app/components/search/travelersForm';
import styled, { activeTheme } from '#app/design-system/styling';
import { useFormState } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import type { DiscountCardRecord } from '#app/routes';
import type { TravelersForm } from './changeTravelers';
import { DiscountCardRow } from './DiscountCardRow';
import { ICON_SIZE } from './RowHeading';

type Props = {
  form: TravelersForm;
  type: JourneySearchTypes.TravelerProfile;
  wheelchairUser?: JourneySearchTypes.TravelerType;
};

/** One line for each traveller of a type, with that traveller's card. */
export function DiscountCardList({ form, type, wheelchairUser }: Props) {
  const { navigate } = useModalNavigation();
  const count = useFormState(form, state => state.values[type]);
  const cards = useFormState(form, state => state.values.discountCards[type]);

  const keep = (index: number, card?: DiscountCardRecord) => {
    const { discountCards } = form.getState().values;
    form.setFieldValue('discountCards', setDiscountCard(discountCards, type, index, card));
  };

  const askForCard = (index: number) =>
    navigate('DiscountCardModal', {
      order: index + 1,
      existingDiscountCards: cards,
      onSubmit: (code, serialNumber) => keep(index, { code, serialNumber }),
    });

  return (
    <List>
      {Array.from({ length: count }, (_, index) => (
        <DiscountCardRow
          key={index}
          travelerType={type}
          index={index}
          wheelchairUser={wheelchairUser}
          passengerDiscountCard={cards[index]}
          handleAdd={() => askForCard(index)}
          handleDelete={() => keep(index)}
        />
      ))}
    </List>
  );
}

const List = styled.View`
  gap: ${activeTheme.spaces.xxs}px;
  margin-bottom: ${activeTheme.spaces.xs}px;
  margin-left: ${({ theme }) => ICON_SIZE + theme.spaces.xs}px;
`;
