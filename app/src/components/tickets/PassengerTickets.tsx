import type { APITypes } from '@zenta/core';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Swiper } from '#app/design-system/scrolling/Swiper';
import { useIntl } from '#app/intl';
import { PassengerTicket } from './PassengerTicket';

type Props = {
  tickets: APITypes.TicketSegment;
  isZentaPlus?: boolean;
  isZentaSlow?: boolean;
  bookingBabyCount?: number;
};

/** The tickets of one train, a page for each passenger. */
export function PassengerTickets({ tickets, isZentaPlus, isZentaSlow, bookingBabyCount }: Props) {
  const { t } = useIntl();
  const pages = (tickets.passengers ?? []).map(passenger => {
    const name = `${passenger.firstName ?? ''} ${passenger.lastName ?? ''}`;

    return {
      label: name,
      content: (
        <PassengerTicket
          {...passenger.seatMapPassenger?.seat}
          name={name}
          billetText={passenger.ticket?.billetText}
          hasValidPass={tickets.isInDoubt ? false : passenger.readyToGo}
          isBench={tickets.productCategory === 'Banquette'}
          ticketHasZentaPlusPackage={isZentaPlus}
          bookingHasZentaSlow={isZentaSlow}
          bookingBabyCount={passenger.type === 'A' ? bookingBabyCount : undefined}
        />
      ),
    };
  });

  return (
    <>
      {tickets.isInDoubt ? (
        <BadgeText badgeType="warning" size="s" marginBottom="xxs" label={t('tickets.inDoubt')} />
      ) : null}
      <Swiper pages={pages} />
    </>
  );
}
