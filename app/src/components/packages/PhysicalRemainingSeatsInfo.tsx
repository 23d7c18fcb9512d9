import { Box, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { physicalRemainingSeats?: number | null };

export function PhysicalRemainingSeatsInfo({ physicalRemainingSeats: count }: Props) {
  const { t } = useIntl();
  if (typeof count !== 'number') return null;

  return (
    <Strip paddingLeft="xs" paddingVertical="xxs">
      <Text size="s">{t('packageSelection.physicalRemainingSeat', { count })}</Text>
    </Strip>
  );
}

const Strip = styled(Box)`
  border-top-width: 1px;
  border-top-color: ${activeTheme.colors.grey.background};
`;
