import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { useTheme } from '../root/context';

// The host registers these families.
const FAMILIES = {
  light: 'ZentaRounded-Light',
  normal: 'ZentaRounded-Book',
  medium: 'ZentaRounded-Medium',
  bold: 'ZentaRounded-Bold',
};

/** Most texts are in boxes of a fixed size, which cannot fit a larger scale. */
const MAX_FONT_SCALE = 1.3;

type Props = TextProps & {
  size?: number;
  weight?: keyof typeof FAMILIES;
  color?: string;
  uppercase?: boolean;
  centered?: boolean;
};

export function Text({
  size = 12,
  weight = 'normal',
  color,
  uppercase,
  centered,
  style,
  ...props
}: Props) {
  const { textDefault } = useTheme().colors;
  const face = { fontFamily: FAMILIES[weight], fontSize: size, color: color ?? textDefault };

  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...props}
      style={[face, uppercase && styles.uppercase, centered && styles.centered, style]}
    />
  );
}

/** Tells a screen reader which block begins. */
export const HiddenHeading = ({ label }: { label: string }) => (
  <NativeText role="heading" style={styles.hidden}>
    {label}
  </NativeText>
);

const styles = StyleSheet.create({
  uppercase: { textTransform: 'uppercase' },
  centered: { textAlign: 'center' },
  hidden: { height: 1, width: 1, overflow: 'hidden', color: 'transparent' },
});
