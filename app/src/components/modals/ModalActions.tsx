import { Children } from 'react';
import { View } from 'react-native';
import { Box, type BoxProps } from '../../design-system/primitives/Box';
import styled, { activeTheme } from '../../design-system/styling';

/** The buttons at the foot of a modal, centred, one under the other. */
export function ModalActions({ children, ...spacing }: BoxProps) {
  // A button keeps to the left of whatever holds it.
  return (
    <Column {...spacing}>
      {Children.map(children, button => (
        <View>{button}</View>
      ))}
    </Column>
  );
}

const Column = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
`;
