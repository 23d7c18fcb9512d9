import { useFocusEffect } from '@react-navigation/native';
import { createContext, use, useCallback, useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { type AccessibleRef, useAccessibleRef } from '#app/design-system/accessibility/focus';
import { useFocusKeptWhileBusy } from '#app/design-system/accessibility/keyboard';
import { capitalizeFirstLetter } from '#app/design-system/capitalizeFirstLetter';
import { useSubmit } from '#app/design-system/form/Form';
import {
  Icon,
  type IconName,
  Text,
  Touchable,
  type TouchableProps,
} from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { type ButtonColors, buttonColors } from './buttonColors';

type PlainProps = Omit<TouchableProps, 'ref' | 'children'> & {
  label: string;
  secondary?: boolean;
  outlined?: boolean;
  big?: boolean;
  small?: boolean;
  block?: boolean;
  loading?: boolean;
  icon?: IconName;
  iconColor?: string;
  rightIcon?: IconName;
  allowFontScaling?: boolean;
  accessibleRef?: AccessibleRef;
};

type SubmitProps = PlainProps & {
  /** It also spins while the form is being submitted. */
  loadingIsManagedByForm?: boolean;
};

type ButtonProps = SubmitProps & {
  /** A press submits the enclosing form. */
  submit?: boolean;
};

/** Makes the buttons of a column as wide as the column. */
export const StretchedButtons = createContext(false);

export function Button({ submit, loadingIsManagedByForm, ...props }: ButtonProps) {
  if (submit) return <SubmitButton {...props} loadingIsManagedByForm={loadingIsManagedByForm} />;
  return <PlainButton {...props} />;
}

function SubmitButton({ loading, loadingIsManagedByForm, onPress, ...props }: SubmitProps) {
  const { submit, isSubmitting } = useSubmit();

  return (
    <PlainButton
      {...props}
      loading={!!loading || (!!loadingIsManagedByForm && isSubmitting)}
      onPress={event => {
        submit();
        onPress?.(event);
      }}
    />
  );
}

const SIZES = {
  big: { height: 48, width: 232, radius: 24, text: 'l', icon: 24 },
  normal: { height: 32, width: 160, radius: 22.5, text: 'm', icon: 16 },
  small: { height: 24, width: 55, radius: 12, text: 's', icon: 16 },
} as const;

type Size = (typeof SIZES)[keyof typeof SIZES];

function PlainButton({
  label,
  secondary,
  outlined,
  big,
  small,
  block,
  disabled,
  loading = false,
  icon,
  iconColor,
  rightIcon,
  allowFontScaling,
  accessibleRef,
  onPress,
  ...props
}: PlainProps) {
  const { colors, spaces } = useTheme();
  const { ref, startWork } = useFocusWhileLoading(loading, accessibleRef);
  const isStretched = use(StretchedButtons);
  const whileBusy = useFocusKeptWhileBusy(ref, loading);

  const isDisabled = !!disabled || loading;
  const look = buttonColors(colors, { secondary, outlined, disabled: isDisabled });
  const size = SIZES[big ? 'big' : small ? 'small' : 'normal'];
  const text = capitalizeFirstLetter(label);

  const hasSlot = !!icon || loading;
  const slotLeft = big ? spaces.s : small && (!loading || block) ? 12 : spaces.xs;
  const slotWidth = big ? 48 : spaces.s;

  return (
    <Frame
      accessible
      role="button"
      accessibilityLabel={text}
      aria-busy={loading}
      {...props}
      ref={ref}
      onPress={event => {
        startWork();
        onPress?.(event);
      }}
      disabled={isDisabled}
      {...whileBusy}
      $look={look}
      $size={size}
      $isBlock={block}
      $isStretched={isStretched}
    >
      {hasSlot ? (
        <Slot aria-hidden style={{ left: slotLeft }}>
          {loading ? (
            <ActivityIndicator size={big ? 'large' : 'small'} color={look.content} />
          ) : (
            !!icon && <Icon name={icon} size={size.icon} color={iconColor ?? look.content} />
          )}
        </Slot>
      ) : null}
      {!loading || block ? (
        <ButtonLabel
          centered
          weight={500}
          size={size.text}
          color={look.content}
          allowFontScaling={allowFontScaling}
          style={{ marginLeft: hasSlot ? slotWidth : 0 }}
        >
          {text}
        </ButtonLabel>
      ) : null}
      {rightIcon ? <Icon name={rightIcon} color={look.content} onRight={spaces.xs} /> : null}
    </Frame>
  );
}

// Work that begins later was started by something else.
const PRESS_COUNTS_MS = 1000;

/** So that a screen reader announces that the pressed button is busy. */
function useFocusWhileLoading(loading: boolean, givenRef?: AccessibleRef) {
  const { accessibleRef: ref, setAccessibleFocus } = useAccessibleRef(givenRef);
  const pressedAt = useRef(-Infinity);

  useFocusEffect(
    useCallback(() => {
      const isOwnWork = performance.now() - pressedAt.current < PRESS_COUNTS_MS;
      return loading && isOwnWork ? setAccessibleFocus() : undefined;
    }, [loading, setAccessibleFocus]),
  );

  return { ref, startWork: () => void (pressedAt.current = performance.now()) };
}

type FrameProps = { $look: ButtonColors; $size: Size; $isBlock?: boolean; $isStretched: boolean };

const Frame = styled(Touchable)<FrameProps>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  align-self: ${({ $isBlock, $isStretched }) => ($isBlock || $isStretched ? 'stretch' : 'baseline')};
  ${({ $isBlock }) => ($isBlock ? 'width: 100%;' : '')}
  min-height: ${({ $size }) => $size.height}px;
  min-width: ${({ $size }) => $size.width}px;
  max-width: 100%;
  padding-horizontal: 10px;
  border: 2px solid ${({ $look }) => $look.border};
  border-radius: ${({ $size }) => $size.radius}px;
  background-color: ${({ $look }) => $look.background};
`;

const Slot = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  justify-content: center;
`;

const ButtonLabel = styled(Text)`
  flex-shrink: 1;
  padding-horizontal: ${activeTheme.spaces.xxxs}px;
`;
