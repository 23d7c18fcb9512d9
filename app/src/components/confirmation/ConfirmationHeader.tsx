import { withPause } from '#app/design-system/accessibility/spoken';
import { SquareButton } from '#app/design-system/buttons/SquareButton';
import { Box, Icon, RoundedBox, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { isPending?: boolean; bookingNumber?: string; onAction?(): void };

/** How the payment ended, and the booking's number. */
export function ConfirmationHeader({ isPending, bookingNumber = '', onAction }: Props) {
  const { t } = useIntl();
  const { grey, primary } = useTheme().colors;
  const texts = t(isPending ? 'pendingConfirmation' : 'confirmation');
  const number = (
    <Column>
      <Text role="heading" aria-level={3} centered weight="medium" color={primary.main}>
        {texts.bookingNumber}
      </Text>
      <NumberBox>
        <Text selectable size="xl" weight="bold" color={isPending ? grey.darker : undefined}>
          {bookingNumber}
        </Text>
      </NumberBox>
    </Column>
  );

  return (
    <>
      <Column marginBottom="xxs">
        <Circle>
          <Icon name={isPending ? 'info48' : 'validCheck48'} size={50} color={primary.main} />
        </Circle>
        <Text role="heading" aria-level={2} centered size="xl" weight="medium">
          {t(isPending ? 'pendingConfirmation.mobileTitle' : 'confirmation.title')}
        </Text>
        <Text centered color={grey.darker}>
          {texts.subtitle}
        </Text>
      </Column>
      {onAction ? (
        <SquareButton
          testID="myBookings"
          accessibilityLabel={withPause(texts.bookingNumber, [...bookingNumber].join(','))}
          style={CENTRED}
          onPress={() => onAction()}
          leftContents={number}
        />
      ) : (
        <RoundedBox testID="myBookings">{number}</RoundedBox>
      )}
    </>
  );
}

// The button keeps more room on the right of its content than on the left.
const CENTRED = { justifyContent: 'center', paddingLeft: 34 } as const;

const Column = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;

const Circle = styled.View`
  padding: ${activeTheme.spaces.xs}px;
  border-radius: 41px;
  background-color: ${activeTheme.colors.common.white};
`;

const NumberBox = styled.View`
  padding-vertical: ${activeTheme.spaces.xxxs}px;
  padding-horizontal: ${activeTheme.spaces.xs}px;
  border: 1px solid ${activeTheme.colors.grey.lighter};
  border-radius: 8px;
  background-color: ${activeTheme.colors.common.white};
`;
