import { Download } from '../../../DesignSystem';
import { useAfterSalesNavigation } from '../../../Hooks';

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
