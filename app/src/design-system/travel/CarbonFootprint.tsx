import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, Dividers, Icon, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';
import { useIntl } from '#app/intl';

export function CarbonFootprint({ messageCo2 }: { messageCo2?: string | null }) {
  const { t } = useIntl();
  const { grey, tertiaryGreen } = useTheme().colors;
  const heading = t('cartSummary.environmentalImpact');
  const isLargeType = useIsLargeType();

  return (
    <Box>
      <Text
        role="heading"
        aria-level={3}
        accessibilityLabel={withPause(heading)}
        size="xs"
        uppercase
      >
        {heading}
      </Text>
      <Line centeredAlign marginTop="xxs" marginBottom="xs">
        <Logo
          accessible
          accessibilityLabel={t('common.accessibility.co2e')}
          name="logoCo2"
          width={62}
          height={15}
          color={tertiaryGreen.main}
        />
        <Figure
          numberOfLines={isLargeType ? undefined : 2}
          color={messageCo2 ? tertiaryGreen.main : grey.darker}
        >
          {messageCo2 || t('cartSummary.co2ErrorMessage')}
        </Figure>
      </Line>
      <Dividers.Horizontal />
    </Box>
  );
}

const Line = styled(Row)`
  justify-content: space-between;
`;

const Logo = styled(Icon)`
  flex: 0.2;
`;

const Figure = styled(Text)`
  flex: 0.7;
  text-align: right;
`;
