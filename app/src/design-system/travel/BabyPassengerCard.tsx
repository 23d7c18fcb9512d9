import { withPause } from '#app/design-system/accessibility/spoken';
import { Icon, RoundedBox, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** One card for each infant. */
export function BabyPassengerCard({ bookingBabyCount = 0 }: { bookingBabyCount?: number }) {
  const { t } = useIntl();
  const { colors, spaces } = useTheme();
  const { title, subtitle } = t('contactForm.nbBabies');

  const titles = Array.from({ length: bookingBabyCount }, (_, index) => `${title}${index + 1}`);

  return titles.map(numbered => (
    <Card key={numbered} noShadow marginBottom="xs">
      <Icon name="baby16" size={18} color={colors.primary.dark} onLeft={spaces.xs} />
      <Texts>
        <Text weight={500} accessibilityLabel={withPause(numbered)}>
          {numbered}
        </Text>
        <Text size="s" color={colors.grey.darker} accessibilityLabel={withPause(subtitle)}>
          {subtitle}
        </Text>
      </Texts>
    </Card>
  ));
}

const Card = styled(RoundedBox)`
  flex-direction: row;
  align-items: center;
  background-color: ${activeTheme.colors.primary.light};
`;

const Texts = styled.View`
  flex: 1;
`;
