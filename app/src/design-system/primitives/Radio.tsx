import { Animated, type ViewProps } from 'react-native';
import styled, { useTheme } from '#app/design-system/styling';
import { useMarkAnimation } from './useMarkAnimation';

type Props = ViewProps & { checked?: boolean; disabled?: boolean };

/** The mark only. The input around it handles the press and the accessibility. */
export function Radio({ checked = false, disabled, ...props }: Props) {
  const { common, grey, primary, state } = useTheme().colors;
  const animation = useMarkAnimation(checked);

  return (
    <RadioRing
      {...props}
      $background={disabled && !checked ? state.disabled.background : common.white}
      $noBorder={checked}
    >
      <RadioCentre $color={disabled ? grey.dark : primary.dark} style={animation} />
    </RadioRing>
  );
}

export const RadioRing = styled.View<{ $background?: string; $noBorder?: boolean }>`
  width: 16px;
  height: 16px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ $background = 'transparent' }) => $background};
  ${({ theme, $noBorder }) => !$noBorder && `border: 1px solid ${theme.colors.grey.light};`}
`;

export const RadioCentre = styled(Animated.View)<{ $color: string }>`
  width: 10px;
  height: 10px;
  border-radius: 5px;
  background-color: ${({ $color }) => $color};
`;
