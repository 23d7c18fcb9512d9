import { useTheme } from '../../../../design-system/styling';
import { HTML } from '../../../../DesignSystem';
import { useIntl } from '../../../../intl';

type Props = { hasWheelChair?: boolean; hasDisabilityCard: boolean };

/** What the booking will be, or how to book where the app cannot. */
export function WheelchairUserConfirmation({ hasWheelChair, hasDisabilityCard }: Props) {
  const { hasWheelchair, hasNotWheelchair } = useIntl().t('common.modal.wheelchairUser.confirmed');
  const { colors, font } = useTheme();

  const html = hasWheelChair
    ? hasWheelchair
    : hasNotWheelchair[hasDisabilityCard ? 'hasDisabilityCard' : 'hasNotDisabilityCard'];

  return (
    <HTML
      source={{ html }}
      tagsStyles={{
        h2: { textAlign: 'center', color: colors.primary.main, fontSize: 16, fontWeight: '500' },
        p: { textAlign: 'center', fontSize: font.size.m, lineHeight: 18 },
        a: { fontWeight: 'bold' },
      }}
    />
  );
}
