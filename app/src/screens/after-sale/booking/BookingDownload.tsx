import { Download } from '#app/DesignSystem';
import { useAfterSalesNavigation } from '#app/Hooks';

type Props = { bookingDownload: { isTicketAvailable: boolean; ticketAvailableFrom: string } };

export function BookingDownload({ bookingDownload }: Props) {
  const { navigate } = useAfterSalesNavigation();

  return (
    <Download
      isTicketAvailable={bookingDownload.isTicketAvailable}
      availabilityDate={bookingDownload.ticketAvailableFrom}
      onPress={() => navigate('Tickets', { isAfterSale: true })}
    />
  );
}
