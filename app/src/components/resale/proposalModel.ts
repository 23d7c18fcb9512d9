import type {
  PriceDetailGroup,
  PriceDetailRow,
} from '#app/components/cart-summary/PriceDetailGroups';
import { buildBookingRecapGroups } from './price-details/buildBookingRecapGroups';
import type { Recap, Translate } from './price-details/recap';

export function proposalModel(recap: Recap, t: Translate) {
  const [travelers, packageType] = buildBookingRecapGroups(recap, t);
  const groups: PriceDetailGroup[] = [
    // They explain the total. Their names are only asked for later.
    {
      ...travelers,
      marginTop: false,
      details: travelers.details.map(({ subLabels: _names, ...row }) => row),
    },
    placementsOf(recap, t),
    packageType,
  ];

  const { segments, date, totalPrice: total, messageCo2 } = recap;
  return { direction: 'outbound', segments, date, total, messageCo2, groups } as const;
}

function placementsOf({ passengers: { adults, children } }: Recap, t: Translate): PriceDetailGroup {
  const { title, description } = t('vedereviroProposal.placement');
  const seatRows = [...adults.info, ...(children?.info ?? [])].flatMap(
    ({ seats: [seat] }): PriceDetailRow[] => {
      if (!seat) return [];
      const { carriage, number } = seat;
      return [{ label: t('tickets.placement', { carriage, number }), price: '' }];
    },
  );

  return {
    variant: 'placements',
    title,
    marginTop: false,
    details: [{ label: description, price: '', emphasis: 'tertiary' }, ...seatRows],
  };
}
