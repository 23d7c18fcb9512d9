import { Download } from '#app/components/tickets/Download';
import { useAfterSalesNavigation, useSalesNavigation } from '#app/design-system/navigation';

export type TicketsButtonProps = {
  isAfterSale?: boolean;
  isTicketAvailable?: boolean;
  ticketAvailableFrom?: string | null;
};

export function TicketsButton({ isAfterSale = false, ...ticket }: TicketsButtonProps) {
  const sales = useSalesNavigation();
  const afterSales = useAfterSalesNavigation();

  const openTickets = () => {
    const params = { direction: 'outbound', isAfterSale } as const;
    if (isAfterSale) afterSales.navigate('Tickets', params);
    else sales.navigate('Tickets', params);
  };

  return (
    <Download
      isTicketAvailable={ticket.isTicketAvailable}
      availabilityDate={ticket.ticketAvailableFrom ?? undefined}
      onPress={openTickets}
    />
  );
}

/** While the payment of a change is pending, the old tickets are valid. */
export function ValidTicketsButton(ticket: TicketsButtonProps) {
  return ticket.isAfterSale && ticket.isTicketAvailable ? <TicketsButton {...ticket} /> : null;
}
