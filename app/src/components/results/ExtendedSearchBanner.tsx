import { Icon, Image, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { originName?: string; destinationName?: string; onPress(): void };

/** Proposes to search again with all the stations of a city. */
export function ExtendedSearchBanner({ originName, destinationName, onPress }: Props) {
  const { title, toOriginAndDestination: sentence } = useIntl().t('journeyResults.extendedSearch');
  const { white } = useTheme().colors.common;
  const [first, second] = [originName, destinationName].filter(Boolean);

  return (
    <Banner role="button" testID="extendSearch" onPress={() => onPress()}>
      <Image name="illuExtendSearch" width={48} height={104} />
      <Column>
        <Strong>{title}</Strong>
        <Text color={white}>
          {sentence.part1}
          <Strong>{first}</Strong>
          {second ? sentence.part2 : null}
          {second ? <Strong>{second}</Strong> : null}
          {sentence.part3}
        </Text>
      </Column>
      <Icon name="dropdownRight16" size={20} color={white} />
    </Banner>
  );
}

const Banner = shadowed(styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: stretch;
  gap: ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xxs}px ${activeTheme.spaces.xs}px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.primary.main};
`);

const Column = styled.View`
  flex: 1;
  gap: ${activeTheme.spaces.xxxs}px;
`;

const Strong = styled(Text).attrs({ weight: 'bold' })`
  color: ${activeTheme.colors.common.white};
`;
