import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Dividers, Icon, type IconName, Text } from '#app/design-system/primitives';
import { type AppTheme, useTheme } from '#app/design-system/styling';
import { OverlaidFieldError } from '../FieldError';

export type FrameProps = {
  style?: StyleProp<ViewStyle>;
  editable?: boolean;
  /** Border and mark of an error, without a text. */
  error?: boolean;
  errorMessage?: string;
  isValid?: boolean;
  hideValidIcon?: boolean;
  leftIcon?: IconName;
  leftIconColor?: string;
  leftText?: string;
  rightIcon?: IconName;
  rightIconColor?: string;
  rightComponent?: ReactNode;
  /** The error mark stays on the right, beside `rightComponent`. */
  forceAttentionIconToRight?: boolean;
};

type Props = FrameProps & { isHighlighted: boolean; children: ReactNode };

// A longer error takes a second line.
const ONE_LINE_LENGTH = 65;

/** The box around a text input, with its marks. */
export function Frame(props: Props) {
  const { errorMessage = '', leftIcon, leftText, rightIcon, rightComponent } = props;
  const theme = useTheme();
  const { primary, state } = theme.colors;
  const hasError = !!errorMessage || !!props.error;
  const isMarkOnRight = !rightComponent || !!props.forceAttentionIconToRight;
  const isLong = errorMessage.length > ONE_LINE_LENGTH;
  const colors = colorsOf(theme, props, hasError);
  // When the border's colour shows another state, its width shows the focus.
  const focusRing = props.isHighlighted &&
    (hasError || props.editable === false) && { boxShadow: `0 0 0 1px ${colors.borderColor}` };

  return (
    <View style={isLong ? { marginBottom: theme.spaces.xs } : undefined}>
      <View style={[styles.frame, colors, focusRing, props.style]}>
        {leftIcon ? <Icon onLeft name={leftIcon} color={props.leftIconColor} /> : null}
        {leftText ? <LeftText text={leftText} /> : null}
        {errorMessage && !isMarkOnRight ? (
          <Icon onLeft name="attention16" color={state.error.main} />
        ) : null}
        {props.children}
        {rightIcon ? <Icon onRight name={rightIcon} color={props.rightIconColor} /> : null}
        {hasError && isMarkOnRight ? (
          <Icon onRight name="attention16" color={state.error.main} />
        ) : null}
        {props.isValid && !props.hideValidIcon && !hasError ? (
          <Icon onRight name="check16" color={primary.main} />
        ) : null}
        {rightComponent}
      </View>
      <OverlaidFieldError message={errorMessage} />
    </View>
  );
}

function colorsOf(
  { colors }: AppTheme,
  { editable = true, isHighlighted }: Props,
  hasError: boolean,
) {
  const { common, grey, primary, state } = colors;
  if (!editable) return { borderColor: grey.dark, backgroundColor: state.disabled.background };

  const restingColor = isHighlighted ? primary.main : grey.light;
  return { borderColor: hasError ? state.error.main : restingColor, backgroundColor: common.white };
}

function LeftText({ text }: { text: string }) {
  const { colors, spaces } = useTheme();
  return (
    <View style={[styles.leftText, { marginRight: spaces.xxs }]}>
      <Text size="xs" weight={500} color={colors.grey.darker}>
        {text}
      </Text>
      <Dividers.Vertical color={colors.grey.dark} />
    </View>
  );
}

// Rendered at every keystroke, so these are not styled templates.
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5.5,
  },
  leftText: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: 44,
    minHeight: 24,
  },
});
