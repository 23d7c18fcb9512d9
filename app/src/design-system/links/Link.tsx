import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  Text as NativeText,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {
  type AccessibleRef,
  useNextFocusAccessibleRefOnScreenChange,
} from '#app/design-system/accessibility/focus';
import { pressedByKey } from '#app/design-system/accessibility/keyboard';
import { useScrollOnMount } from '#app/design-system/hooks/useScrollOnMount';
import {
  Icon,
  type IconName,
  Text,
  type TextProps,
  Touchable,
} from '#app/design-system/primitives';
import styled, { css, useTheme } from '#app/design-system/styling';
import { isBrowser } from '#app/phone/platform';
import { openOutside } from './openOutside';
import { useOpenLinkInWebview, type WebviewLink } from './useOpenLinkInWebview';

type Props = Omit<TextProps, 'ref' | 'style' | 'role' | 'accessibilityRole' | 'onPress'> &
  WebviewLink & {
    /** Not called when there is an `href`. */
    onPress?: (event: GestureResponderEvent) => void;
    leftIconName?: IconName;
    rightIconName?: IconName;
    iconSize?: number;
    iconStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    style?: StyleProp<ViewStyle>;
    /** It is inside a paragraph, and wraps with it. */
    asText?: boolean;
    accessibilityRole?: 'link' | 'button';
    accessibleRef?: AccessibleRef;
    /** The screen reader does not come back to it from the page that it opens. */
    disableAccessibility?: boolean;
    scrollOnMount?: boolean;
  };

export function Link({
  href,
  webviewTitle,
  hideZentaHeader,
  withGoBackIcon,
  onPress,
  disabled,
  color,
  leftIconName,
  rightIconName,
  iconSize,
  iconStyle,
  textStyle,
  style,
  asText,
  accessibilityRole = href ? 'link' : 'button',
  accessibilityLabel,
  accessibleRef,
  disableAccessibility,
  scrollOnMount = false,
  ...textProps
}: Props) {
  const { colors } = useTheme();
  const openInWebview = useOpenLinkInWebview({
    href,
    webviewTitle,
    hideZentaHeader,
    withGoBackIcon,
  });
  const [ref, armReturnFocus] = useNextFocusAccessibleRefOnScreenChange(accessibleRef);
  useScrollOnMount(ref, scrollOnMount);

  const follow = (event: GestureResponderEvent) => {
    if (!disableAccessibility) armReturnFocus();
    if (href?.endsWith('.pdf')) openOutside(href);
    else if (href) openInWebview();
    else onPress?.(event);
  };

  const tint = disabled ? colors.grey.dark : (color ?? colors.primary.main);
  const icon = { size: iconSize, color: tint, style: iconStyle };
  const isPressable = !disabled && !!(href || onPress);

  return (
    <LinkFrame
      ref={ref}
      role={isPressable ? accessibilityRole : 'link'}
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      style={style}
      onPress={isPressable ? follow : undefined}
      asText={asText}
      centered={textProps.centered}
    >
      {leftIconName ? (
        <IconBox $gap="right">
          <Icon name={leftIconName} {...icon} />
        </IconBox>
      ) : null}
      <Underlined weight="bold" {...textProps} color={tint} style={textStyle} />
      {rightIconName ? (
        <IconBox $gap="left">
          <Icon name={rightIconName} {...icon} />
        </IconBox>
      ) : null}
    </LinkFrame>
  );
}

type FrameProps = Pick<
  Props,
  'accessibilityLabel' | 'style' | 'onPress' | 'asText' | 'centered'
> & {
  ref: AccessibleRef;
  role: 'link' | 'button';
  'aria-disabled'?: boolean;
  children: ReactNode;
};

function LinkFrame({ asText, centered, onPress, ref, ...props }: FrameProps) {
  // A browser stops the tab key at every link. One that only looks like a link is plain text there.
  const passedBy =
    isBrowser &&
    !onPress &&
    (props['aria-disabled'] ? ({ tabIndex: -1 } as const) : { role: undefined });

  if (asText)
    return (
      <NativeText
        {...props}
        {...passedBy}
        {...pressedByKey(props.role, onPress)}
        ref={ref as AccessibleRef<NativeText>}
        onPress={onPress}
      />
    );

  if (!onPress) return <PlainRow {...props} {...passedBy} ref={ref} $isCentred={centered} />;

  return (
    <PressableRow
      {...props}
      ref={ref}
      onPress={onPress}
      importantForAccessibility="yes"
      $isCentred={centered}
    />
  );
}

const row = css<{ $isCentred?: boolean }>`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  ${({ $isCentred }) => $isCentred && 'justify-content: center; margin-horizontal: auto;'}
`;

const PlainRow = styled.View<{ $isCentred?: boolean }>`
  ${row}
`;

const PressableRow = styled(Touchable)<{ $isCentred?: boolean }>`
  ${row}
`;

const Underlined = styled(Text)`
  flex-shrink: 1;
  text-decoration-line: underline;
`;

const IconBox = styled.View<{ $gap: 'left' | 'right' }>`
  width: 16px;
  height: 16px;
  align-items: center;
  justify-content: center;
  ${({ $gap }) => `margin-${$gap}: 6px;`}
`;
