import type { StyleProp, ViewStyle } from 'react-native';
import { CircleButton } from '#app/design-system/buttons/CircleButton';
import styled, { activeTheme, zIndex } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = { disabled?: boolean; style?: StyleProp<ViewStyle>; onPress(): void };

/** Shown between the origin field and the destination field. */
export function SwapButton({ style, ...props }: Props) {
  const { t } = useIntl();

  return (
    <Gap style={style}>
      <CircleButton
        accessible
        focusable
        animated
        secondary
        outlined
        icon="arrowDouble16"
        accessibilityLabel={t('journeySearch.swapButtonAccessibility')}
        {...props}
      />
    </Gap>
  );
}

// As high as the button, so that all of it takes presses on Android, and pulled over both fields.
const Gap = styled.View`
  z-index: ${zIndex.stratospheric};
  align-self: flex-end;
  margin: -16px ${activeTheme.spaces.l}px -16px 0;
`;
