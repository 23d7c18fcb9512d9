import { SquareButton } from '#app/design-system/buttons/SquareButton';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { isTicketAvailable?: boolean; availabilityDate?: string; onPress?: () => void };

/** Leads to the tickets, or says from when they are available. */
export function Download({ isTicketAvailable, availabilityDate, onPress }: Props) {
  const { t } = useIntl();
  const { primary, grey } = useTheme().colors;

  return isTicketAvailable ? (
    <SquareButton
      outlined
      icon="download24"
      color={primary.main}
      leftContents={t('afterSale.booking.downloadTicket')}
      onPress={onPress}
    />
  ) : (
    <SquareButton
      outlined
      disabled
      icon="ticket24"
      color={grey.darker}
      leftContents={t('common.willDownloadTicket', { date: availabilityDate ?? '' })}
    />
  );
}
