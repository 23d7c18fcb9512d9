import type { SeatMapRenderProps } from '@zenta/seat-map';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '#app/design-system/buttons/Button';
import { Link } from '#app/design-system/links/Link';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';
import { useUxTracker } from '#app/tracking/useUxTracker';

export type SeatMapFooterProps = {
  handleSubmit(submit: SeatMapRenderProps['submit']): void;
  isSubmitting: boolean;
  hasSubmitFailed?: boolean;
  handleSkip?(): void;
  /** What the booking already includes for its seats: only the difference is still to pay. */
  heldSeatsPrice?: number;
};

type Props = SeatMapFooterProps & {
  map: SeatMapRenderProps;
  displayPrices: boolean;
  onReset(): void;
};

export function SeatMapFooter({
  map,
  displayPrices,
  isSubmitting,
  hasSubmitFailed,
  handleSubmit,
  handleSkip,
  heldSeatsPrice = 0,
  onReset,
}: Props) {
  const { t, l } = useIntl();
  const big = useHasBigButton();
  const { allocated, total } = map.numberOfSeats;
  const added = map.totalPrice - heldSeatsPrice;
  const price = displayPrices && added > 0 ? `(+${l('currency', added)})` : '';

  return (
    <FooterBar>
      {hasSubmitFailed ? (
        <BadgeText
          badgeType="error"
          size="s"
          scrollOnMount={false}
          label={t('seatMap.submitFailed')}
        />
      ) : null}
      <Status centeredAlign wrapped>
        <Text role="heading" weight={500} allowFontScaling={false}>
          {t('seatMap.remainingSeats', { count: allocated, total })}
        </Text>
        <Link
          leftIconName="arrowCircle16"
          accessibilityLabel={t('seatMap.resetAccessibility')}
          onPress={onReset}
        >
          {t('seatMap.reset')}
        </Link>
      </Status>
      {handleSkip && allocated === 0 && !isSubmitting ? (
        <SkipButton onSkip={handleSkip} />
      ) : (
        <Button
          big={big}
          block
          label={`${t('seatMap.submit')} ${price}`}
          disabled={allocated !== total}
          loading={isSubmitting}
          onPress={() => handleSubmit(map.submit)}
        />
      )}
    </FooterBar>
  );
}

export function FooterBar({ children }: PropsWithChildren) {
  const { spaces } = useTheme();
  const { bottom } = useSafeAreaInsets();

  return (
    <Bar padding="xs" paddingTop="xxs" style={{ paddingBottom: bottom + spaces.xs }}>
      {children}
    </Bar>
  );
}

export function SkipButton({ onSkip }: { onSkip(): void }) {
  const { t } = useIntl();
  const trackUx = useUxTracker();
  const skip = () => {
    trackUx('button_skip_seat_map');
    onSkip();
  };

  return <Button big={useHasBigButton()} block outlined label={t('seatMap.skip')} onPress={skip} />;
}

/** In large type it would take the plan's room. */
const useHasBigButton = () => !useIsLargeType();

const Bar = styled(Box)`
  gap: ${activeTheme.spaces.xxs}px;
  border-top-width: 1px;
  border-top-color: ${activeTheme.colors.grey.lighter};
  background-color: ${activeTheme.colors.common.white};
`;

const Status = styled(Row)`
  justify-content: space-between;
  column-gap: ${activeTheme.spaces.xs}px;
`;
