import type { ComponentProps } from 'react';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { DetailsInfo } from '#app/design-system/travel/DetailsInfo';

export type PriceDetailRow = ComponentProps<typeof DetailsInfo>;
type PriceDetailSubGroup = { title: string; details: PriceDetailRow[] };

export type PriceDetailGroup = {
  /** Unique among the groups of a recap. */
  variant: string;
  title: string;
  titleDetails?: string;
  marginTop?: boolean;
  details: (PriceDetailRow | PriceDetailSubGroup)[];
};

export function PriceDetailGroups(group: Omit<PriceDetailGroup, 'variant'>) {
  const { title, titleDetails, marginTop = true, details } = group;
  const { grey, primary } = useTheme().colors;
  if (details.length === 0) return null;

  return (
    <Box marginTop={marginTop ? 'm' : 's'} marginBottom="xs">
      <Header
        accessible
        role="heading"
        aria-level={2}
        aria-label={withPause(title, titleDetails)}
        centeredAlign
        wrapped
        marginBottom="xxs"
      >
        <Text size="xs" uppercase color={grey.darker}>
          {title}
        </Text>
        {titleDetails ? (
          <Text size="xxs" uppercase color={primary.main}>
            {titleDetails}
          </Text>
        ) : null}
      </Header>
      <Rows>
        {details.map((entry, index) =>
          'title' in entry ? (
            <SubGroup key={index} {...entry} />
          ) : (
            <DetailsInfo key={index} {...entry} />
          ),
        )}
      </Rows>
    </Box>
  );
}

function SubGroup({ title, details }: PriceDetailSubGroup) {
  return (
    <Rows>
      <Text size="s" weight="medium" accessibilityLabel={withPause(title)}>
        {title}
      </Text>
      {details.map((row, index) => (
        <DetailsInfo key={index} {...row} />
      ))}
    </Rows>
  );
}

const Header = styled(Row)`
  column-gap: ${activeTheme.spaces.xxxs}px;
`;

const Rows = styled.View`
  gap: 10px;
`;
