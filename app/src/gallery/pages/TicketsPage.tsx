import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { PassengerTicket } from '#app/components/tickets/PassengerTicket';
import { usePkPassesGetter } from '#app/components/tickets/usePkPassesGetter';
import { useTickets } from '#app/components/tickets/useTickets';
import { Download } from '#app/DesignSystem';
import { Page, Specimen } from '#app/gallery/Specimen';
import { useSampleBooking } from '#app/gallery/useSampleBooking';
import { Tickets } from '#app/ScreenContents';

export function TicketsPage() {
  const { choices, bookingNumber, email } = useSampleBooking();
  const recaps = useSelector(Store.AfterSale.selectors.cartRecapSelector);
  const { shown } = useTickets('outbound', recaps, { bookingNumber, email });
  const pkPassesGetter = usePkPassesGetter(bookingNumber, email);

  return (
    <Page>
      <Specimen title="Tickets" ground="page">
        {choices}
        {bookingNumber ? (
          <Tickets
            {...shown}
            key={bookingNumber}
            isAfterSale
            isAccesPlanRoute
            pkPassesGetter={pkPassesGetter}
          />
        ) : null}
      </Specimen>
      <Specimen title="PassengerTicket">
        <PassengerTicket
          name="Éloïse Müller-Nuñez"
          billetText="ZENTA|K7Q2ZX|Éloïse Müller-Nuñez|Orléans > Besançon|3-41"
          carriage={3}
          number="41"
          description="Fenêtre"
          bookingBabyCount={1}
          hasValidPass
          ticketHasZentaPlusPackage
        />
      </Specimen>
      <Specimen title="Download">
        <Download isTicketAvailable onPress={() => {}} />
        <Download availabilityDate="12/05/2026" />
      </Specimen>
    </Page>
  );
}
