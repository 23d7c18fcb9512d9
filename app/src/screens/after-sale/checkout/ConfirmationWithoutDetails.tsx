import type { ComponentProps } from 'react';
import { ConfirmationHeader } from '#app/components/confirmation/ConfirmationHeader';
import { Button } from '#app/design-system/buttons/Button';
import { Link } from '#app/design-system/links/Link';
import { Box, Row, Text } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = ComponentProps<typeof ConfirmationHeader> & {
  openBooking(): void;
  onRefresh(): void;
};

/** The change went through, but the booking could not be read again: its tickets may be the old ones. */
export function ConfirmationWithoutDetails({ openBooking, onRefresh, ...header }: Props) {
  const { t } = useIntl();

  return (
    <ScrollableContainer>
      <Column paddingHorizontal="xs" paddingVertical="s">
        <ConfirmationHeader {...header} />
        <Text centered role="alert">
          {t('afterSale.confirmation.detailsUnavailable')}
        </Text>
        <Row centeredContent>
          <Button
            label={t('common.cta.refresh')}
            icon="arrowCircle16"
            onPress={() => onRefresh()}
          />
        </Row>
        <Link centered onPress={() => openBooking()}>
          {t('tickets.gotBackToBooking')}
        </Link>
      </Column>
    </ScrollableContainer>
  );
}

const Column = styled(Box)`
  gap: ${activeTheme.spaces.xs}px;
`;
