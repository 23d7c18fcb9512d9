import type { APITypes } from '@zenta/core';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Swiper } from '#app/design-system/scrolling/Swiper';
import { useIntl } from '#app/intl';
import { PassengerTicket } from './PassengerTicket';

type Props = {
  tickets: APITypes.TicketSegment;
  /** Whether the train runs, and stops where the journey starts. */
  canBoard: boolean;
  isZentaPlus?: boolean;
  isZentaSlow?: boolean;
  bookingBabyCount?: number;
};

/** The tickets of one train, a page for each passenger. */
export function PassengerTickets({ tickets, canBoard, ...props }: Props) {
  const { t } = useIntl();
  const { isZentaPlus, isZentaSlow, bookingBabyCount } = props;
  const isValid = canBoard && !tickets.isInDoubt;
  const pages = (tickets.passengers ?? []).map(passenger => {
    const name = `${passenger.firstName ?? ''} ${passenger.lastName ?? ''}`;

    return {
      label: name,
      content: (
        <PassengerTicket
          {...passenger.seatMapPassenger?.seat}
          name={name}
          billetText={passenger.ticket?.billetText}
          hasValidPass={isValid ? passenger.readyToGo : false}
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
