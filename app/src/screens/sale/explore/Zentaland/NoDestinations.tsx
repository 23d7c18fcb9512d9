import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { Text } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

// A blur of 3 points.
const BLUR_INTENSITY = 15;

/** Lies over an empty map. `isRaised`: the filters cover the lower half. */
export function NoDestinations({ isRaised }: { isRaised: boolean }) {
  const { t } = useIntl();
  const { secondary } = useTheme().colors;

  return (
    <BlurView tint="extraLight" intensity={BLUR_INTENSITY} style={StyleSheet.absoluteFill}>
      <Room style={{ minHeight: isRaised ? '50%' : '100%' }}>
        <Card role="alert">
          <Text centered weight="bold" size="m" color={secondary.main}>
            {t('zentaland.noResults')}
          </Text>
        </Card>
      </Room>
    </BlurView>
  );
}

const Room = styled.View`
  justify-content: center;
  padding: ${activeTheme.spaces.xs}px ${activeTheme.spaces.s}px 0;
`;

const Card = shadowed(styled.View`
  margin-bottom: ${activeTheme.spaces.xl}px;
  padding: ${activeTheme.spaces.s}px;
  border-radius: 16px;
  background-color: ${activeTheme.colors.common.white};
`);
