import styled, { activeTheme, ownProps } from '#app/design-system/styling';
import { Box } from './Box';

const Line = styled(Box).withConfig(ownProps('color'))<{ color?: string }>`
  background-color: ${({ theme, color }) => color ?? theme.colors.grey.lighter};
`;

// Stretched, since "100%" of a row without a height of its own is zero.
const Vertical = styled(Line)`
  width: 1px;
  align-self: stretch;
`;

const Horizontal = styled(Line)`
  width: 100%;
  height: 1px;
`;

// iOS dashes a border only when it runs all round, so all but its top is cut off.
const DashedHorizontal = () => (
  <Slit>
    <DashedFrame />
  </Slit>
);

const Slit = styled.View`
  width: 100%;
  height: 1px;
  overflow: hidden;
`;

const DashedFrame = styled.View`
  width: 100%;
  border: 1px dashed ${activeTheme.colors.grey.lighter};
  border-radius: 1px;
`;

export const Dividers = { Vertical, Horizontal, DashedHorizontal };
