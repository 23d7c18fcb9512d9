import { Icon, type IconProps, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

type Props = Pick<IconProps, 'name' | 'style'> & { hint?: number; hideHint?: boolean };

/** An icon with a count. Both are grey at 0. */
export function IconWithHint({ hint = 0, hideHint, ...icon }: Props) {
  const { grey, primary } = useTheme().colors;
  const color = hint ? primary.dark : grey.darker;

  return (
    <Pair>
      <Icon {...icon} size={24} color={color} />
      {hideHint ? null : (
        <Hint size="xs" weight="medium" color={color}>
          {hint}
        </Hint>
      )}
    </Pair>
  );
}

const Pair = styled(Row)`
  align-items: flex-end;
  justify-content: flex-end;
`;

const Hint = styled(Text)`
  margin-left: 2px;
`;
