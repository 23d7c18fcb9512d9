import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, type FontSize, useTheme } from '#app/design-system/styling';
import { Page, Specimen } from '#app/gallery/Specimen';

const SIZES: FontSize[] = ['xxl', 'xl', 'l', 'm', 's', 'xs', 'xxs'];
const WEIGHTS = ['light', 'normal', 'medium', 'bold'] as const;

export function ThemePage() {
  const { colors, spaces } = useTheme();
  const { state, ...groups } = colors;

  return (
    <Page>
      <Specimen title="Colours">
        {Object.entries({ ...groups, ...state }).map(([group, shades]) => (
          <Box key={group}>
            <Text size="s" weight="medium">
              {group}
            </Text>
            <Row wrapped>
              {Object.entries(shades).map(([shade, backgroundColor]) => (
                <Box key={shade} marginRight="xxs" marginTop="xxxs">
                  <Swatch style={{ backgroundColor }} />
                  <Text size="xs">{shade}</Text>
                </Box>
              ))}
            </Row>
          </Box>
        ))}
      </Specimen>
      <Specimen title="Sizes of text">
        {SIZES.map(size => (
          <Text key={size} size={size}>
            {size} · Lyon 19 €
          </Text>
        ))}
      </Specimen>
      <Specimen title="Weights">
        {WEIGHTS.map(weight => (
          <Text key={weight} size="l" weight={weight}>
            {weight} · Prochain départ
          </Text>
        ))}
      </Specimen>
      <Specimen title="Spaces">
        {Object.entries(spaces).map(([name, width]) => (
          <Row key={name} centeredAlign>
            <Ruler marginRight="xxs" style={{ width }} />
            <Text size="s">
              {name} · {width}
            </Text>
          </Row>
        ))}
      </Specimen>
    </Page>
  );
}

const Swatch = styled.View`
  width: 72px;
  height: 32px;
  border: 1px solid ${activeTheme.colors.grey.background};
  border-radius: 8px;
`;

const Ruler = styled(Box)`
  height: 16px;
  background-color: ${activeTheme.colors.primary.main};
`;
