import { View } from 'react-native';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { InputCheckbox, Link } from '#app/DesignSystem';
import { useIntl } from '#app/intl';
import type { Choice } from './useSeatOffer';

type Props = Choice & { onWithdraw(): void };

export function DirectionChoice({ direction, status, onWithdraw, ...checkbox }: Props) {
  const { t } = useIntl();
  const { freeOutboundPlace, freeInboundPlace } = t('common.modal.sellerRegistrationForm');
  const { status: texts, cancelResale } = t('common.modal.sellerRegistrationWaitingList');
  const color = useTheme().colors.secondary.main;

  const [pastJourney, tripCancelled, ticketAwaitingRedemption] = texts;
  const statusText = status ? { pastJourney, tripCancelled, ticketAwaitingRedemption }[status] : '';
  const isOnOffer = status === 'ticketAwaitingRedemption';

  return (
    <View>
      <InputCheckbox
        {...checkbox}
        text={direction === 'outbound' ? freeOutboundPlace : freeInboundPlace}
        highlight={isOnOffer ? undefined : statusText}
        highlightColor={color}
        isAlwaysHighlighted
        accessibilityHint={statusText}
      />
      {/* Outside the check box: nothing can be pressed inside a disabled one. */}
      {isOnOffer ? (
        <StatusLine centeredAlign wrapped>
          <Text aria-hidden weight={500} color={color}>
            {statusText}
          </Text>
          <Link
            color={color}
            accessibilityLabel={`${statusText}, ${cancelResale}`}
            onPress={() => onWithdraw()}
          >
            {cancelResale}
          </Link>
        </StatusLine>
      ) : null}
    </View>
  );
}

const BOX_WIDTH = 24;

const StatusLine = styled(Row)`
  margin-left: ${({ theme }) => BOX_WIDTH + theme.spaces.xs}px;
  column-gap: ${activeTheme.spaces.xxs}px;
`;
