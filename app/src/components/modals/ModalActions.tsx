import { StretchedButtons } from '#app/design-system/buttons/Button';
import { Box, type BoxProps } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';

/** The buttons at the foot of a modal: centred, one under the other, all as wide as the widest. */
export function ModalActions(props: BoxProps) {
  return (
    <StretchedButtons value>
      <Column {...props} />
    </StretchedButtons>
  );
}

const Column = styled(Box)`
  align-self: center;
  max-width: 100%;
  gap: ${activeTheme.spaces.xs}px;
`;
