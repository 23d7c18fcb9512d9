import type { StyleProp, ViewStyle } from 'react-native';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import styled from '#app/design-system/styling';
import { useIsLargeType } from '#app/design-system/theme/textScale';

type Props = { message?: string; style?: StyleProp<ViewStyle> };

/** Visual only: the input announces its error itself. */
export function FieldError({ message, style }: Props) {
  if (!message) return null;
  return (
    <BadgeText
      aria-hidden
      accessible={false}
      scrollOnMount={false}
      badgeType="error"
      label={message}
      style={style}
    />
  );
}

/** Overlaps the lower edge of its parent, so that nothing moves when it appears or disappears. */
export function OverlaidFieldError({ message }: Pick<Props, 'message'>) {
  // In large type it would hide the field below.
  const Place = useIsLargeType() ? Below : Over;
  if (!message) return null;

  return (
    <Place>
      <FieldError message={message} />
    </Place>
  );
}

const Over = styled.View`
  position: absolute;
  top: 80%;
  right: 0;
  left: 15px;
  align-items: flex-start;
  pointer-events: none;
`;

const Below = styled.View`
  align-items: flex-start;
  margin-top: -4px;
  margin-left: 15px;
`;
