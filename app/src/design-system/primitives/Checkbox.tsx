import { Animated, type ViewProps } from 'react-native';
import styled, { useTheme } from '#app/design-system/styling';
import { Icon } from './Icon';
import { useMarkAnimation } from './useMarkAnimation';

type Props = ViewProps & { checked?: boolean; error?: boolean; disabled?: boolean };

/** The mark only. The input around it handles the press and the accessibility. */
export function Checkbox({ checked = false, error, disabled, ...props }: Props) {
  const { common, grey, primary, state } = useTheme().colors;
  const animation = useMarkAnimation(checked);
  const restingBorder = checked ? 'transparent' : grey.light;

  return (
    <Square
      {...props}
      $background={disabled ? state.disabled.background : common.white}
      $border={error ? state.error.main : restingBorder}
    >
      <Fill $color={disabled ? grey.dark : primary.main} $inset={error ? 0 : -1} style={animation}>
        {checked ? <Icon name="check16" color={common.white} /> : null}
      </Fill>
    </Square>
  );
}

const Square = styled.View<{ $background: string; $border: string }>`
  width: 24px;
  height: 24px;
  border: 1px solid ${({ $border }) => $border};
  border-radius: 6px;
  background-color: ${({ $background }) => $background};
`;

// It covers the square's border too, unless that shows an error.
const Fill = styled(Animated.View)<{ $color: string; $inset: number }>`
  position: absolute;
  inset: ${({ $inset }) => $inset}px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ $inset }) => 5 - $inset}px;
  background-color: ${({ $color }) => $color};
`;
