import { Box } from '../design-system/primitives';
import styled, { activeTheme } from '../design-system/styling';

/** The buttons at the foot of a modal, centred, one under the other. */
export const ModalActions = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
`;
