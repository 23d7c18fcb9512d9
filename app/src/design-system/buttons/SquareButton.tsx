import type { ComponentProps, ReactNode } from 'react';
import { Icon, type IconName, Text, TouchableFocusOnBack } from '#app/design-system/primitives';
import styled, {
  activeTheme,
  shadowed,
  spaced,
  type SpacingProps,
  useTheme,
} from '#app/design-system/styling';
import { type ButtonColors, squareButtonColors } from './buttonColors';

type Props = Omit<ComponentProps<typeof TouchableFocusOnBack>, 'children'> &
  SpacingProps & {
    icon?: IconName;
    leftContents?: ReactNode;
    /** The colour of `leftContents`, when that is a text. */
    color?: string;
    secondary?: boolean;
    outlined?: boolean;
  };

export function SquareButton({ icon, leftContents, color, secondary, outlined, ...props }: Props) {
  const { colors } = useTheme();
  const look = squareButtonColors(colors, { secondary, outlined, disabled: props.disabled });

  return (
    <RaisedFrame role="button" {...props} $look={look}>
      {icon ? <Icon name={icon} size={24} color={look.content} fill={look.content} /> : null}
      <Contents>
        {typeof leftContents === 'string' ? (
          <Text weight={500} color={color ?? look.content}>
            {leftContents}
          </Text>
        ) : (
          leftContents
        )}
      </Contents>
    </RaisedFrame>
  );
}

const Frame = styled(TouchableFocusOnBack)<{ $look: ButtonColors }>`
  flex-direction: row;
  align-items: center;
  padding-vertical: 11px;
  padding-horizontal: ${activeTheme.spaces.xs}px;
  border: 2px solid ${({ $look }) => $look.border};
  border-radius: 12px;
  background-color: ${({ $look }) => $look.background};
`;

const RaisedFrame = shadowed(spaced(Frame));

const Contents = styled.View`
  flex-shrink: 1;
  padding-left: ${activeTheme.spaces.xxs}px;
  padding-right: 26px;
`;
