import { Constants, type UserTypes } from '@zenta/core';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { shownRefusal } from './importRefusal';

export type ImportFailure = {
  /** The last failure of the account's bookings. */
  errorBooking?: UserTypes.UserBookingsTypes.BookingsFailure;
  /** The name of the refusal that this form got last. */
  submitError?: string;
  /** A ready message, which marks both fields as well. */
  errorMessage?: string;
};

export function ImportBadges({ errorBooking, submitError, errorMessage }: ImportFailure) {
  const refusal = shownRefusal(errorBooking, submitError);

  if (errorMessage) return <BadgeText badgeType="error" size="s" label={errorMessage} />;
  if (!refusal) return null;
  if (refusal.name === 'BOOKING_CANCELED') return <CancelledBooking />;

  const badgeType = refusal.name === 'BOOKING_ALREADY_LINKED' ? 'neutral' : 'error';
  return <BadgeText role="alert" badgeType={badgeType} size="s" label={refusal.message} />;
}

function CancelledBooking() {
  const { message, link } = useIntl().t('user.bookings.upcomingBooking.canceledBooking');
  const { dark } = useTheme().colors.secondary;
  const href = Constants.URLS.FAQ_RECREDIT_ACCOUNT;

  return (
    <BadgeText badgeType="error" paddingTop="xxs" paddingBottom="xxs">
      <Text size="s" color={dark}>
        {message}
        <Link asText size="s" color={dark} href={href}>
          {link}
        </Link>
      </Text>
      <RepeatedLink>
        <Link href={href}>{link}</Link>
      </RepeatedLink>
    </BadgeText>
  );
}
