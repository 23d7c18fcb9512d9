import type { APITypes } from '@zenta/core';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { bookingSummaryModel } from './bookingSummaryModel';

export function BookingSummary({ booking }: { booking: APITypes.BookingSummaryRecord }) {
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;
  // In large type, a date needs the width of the chevron too.
  const hasChevron = !useIsLargeType();
  const { warning, origin, destination, arrow, dates } = bookingSummaryModel(booking);

  return (
    <Row centeredAlign>
      <Lines>
        {warning ? <Warning accessible={false} badgeType="warning" label={t(warning)} /> : null}
        <Row centeredAlign wrapped>
          <Station numberOfLines={1} weight={500}>
            {origin}
          </Station>
          <Icon
            name={arrow}
            onLeft={4}
            onRight={4}
            color={primary.main}
            style={arrow === 'arrowDouble16' ? TURNED : undefined}
          />
          <Station numberOfLines={1} weight={500}>
            {destination}
          </Station>
        </Row>
        {dates.map(({ direction, date, isCancelled }) => (
          <Text key={direction} size="s" color={isCancelled ? grey.light : grey.darker}>
            {t(`user.bookings.${direction}`, { date })}
          </Text>
        ))}
      </Lines>
      {hasChevron ? <Icon onRight={4} name="dropdownRight16" color={primary.main} /> : null}
    </Row>
  );
}

const TURNED = { transform: [{ rotate: '90deg' }] };

const Lines = styled.View`
  flex: 1;
  gap: ${activeTheme.spaces.xxxs}px;
`;

const Warning = styled(BadgeText)`
  align-self: flex-start;
`;

const Station = styled(Text)`
  flex-shrink: 1;
`;
