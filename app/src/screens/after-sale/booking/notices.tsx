import { Constants, Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { ErrorMessageBadge } from '#app/components/journey/ErrorMessageBadge';
import { RepeatedLink } from '#app/design-system/accessibility/RepeatedLink';
import { openOutsideIfAble } from '#app/design-system/links/openOutside';
import { useErrorBadgeColor } from '#app/design-system/notices/useErrorBadgeColor';
import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { BadgeText, Link } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

export type CancelOverrides = ReturnType<typeof Store.AfterSale.selectors.cancelOverridesSelector>;

export const overridesOfTrains = ({ outbound = [], inbound = [] }: CancelOverrides) => [
  ...outbound,
  ...inbound,
];

/** Shown while the booking cannot be read. */
export function SavedCopyNotice() {
  const { t } = useIntl();
  const isCopyShown = useSelector(Store.SavedBookings.selectors.isCopyShownSelector);
  return isCopyShown ? (
    <BadgeText badgeType="warning" size="s" label={t('afterSale.booking.savedCopy')} />
  ) : null;
}

export function TicketConditions({ ticketConditions }: { ticketConditions: string }) {
  return (
    <Box paddingHorizontal="xs">
      <Text centered size="s">
        {ticketConditions}
      </Text>
    </Box>
  );
}

export function CancellationNotices({ cancelOverrides }: { cancelOverrides: CancelOverrides }) {
  const { t } = useIntl();
  const messages = overridesOfTrains(cancelOverrides).flatMap(
    ({ messageCancelTravel }) => messageCancelTravel || [],
  );
  if (messages.length === 0) return null;

  return (
    <Notices>
      {messages.map((message, index) => (
        <ErrorMessageBadge
          key={index}
          iconLabel={t('common.accessibility.icons.alert')}
          title={t('afterSale.booking.reservationChanges')}
          message={message}
        />
      ))}
    </Notices>
  );
}

export function BlockedTooManyItems() {
  const texts = useIntl().t('afterSale.booking.blockedTooManyItems');
  const { common } = useTheme().colors;
  const errorColor = useErrorBadgeColor();

  const link = (
    <Link
      asText
      size="s"
      weight="normal"
      color={common.black}
      accessibilityRole="link"
      onPress={() => openOutsideIfAble(Constants.URLS.CONTACT)}
    >
      {texts.contactText}
    </Link>
  );

  return (
    <BadgeText badgeType="error" padding="xxs">
      <Text size="s">
        <Text size="s" weight="bold" color={errorColor}>
          {texts.strongText}
        </Text>
        {texts.normalText}
        {link}
        {texts.phoneNumberText}
      </Text>
      <RepeatedLink>{link}</RepeatedLink>
    </BadgeText>
  );
}

// Takes back the last badge's own margin: the page already spaces its blocks.
const Notices = styled.View`
  margin-bottom: -${activeTheme.spaces.xxs}px;
`;
