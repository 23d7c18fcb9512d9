import { useTheme } from '#app/design-system/styling';
import { HTML } from '#app/DesignSystem';
import { useIntl } from '#app/intl';

type Props = { hasWheelChair?: boolean; hasDisabilityCard: boolean };

// Relative to the text's size, so that the lines do not overlap in large type.
const HEADING_RATIO = 16 / 14;
const LINE_RATIO = 18 / 14;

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
        h2: {
          textAlign: 'center',
          color: colors.primary.main,
          fontSize: font.size.m * HEADING_RATIO,
          fontWeight: '500',
        },
        p: { textAlign: 'center', fontSize: font.size.m, lineHeight: font.size.m * LINE_RATIO },
        a: { fontWeight: 'bold' },
      }}
    />
  );
}
