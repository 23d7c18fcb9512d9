import { useEffect } from 'react';
import { Animated } from 'react-native';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { withPause } from '#app/design-system/accessibility/spoken';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { useTiming } from '#app/design-system/motion';
import { Box, Icon, type IconName, Text } from '#app/design-system/primitives';
import styled, { activeTheme, shadowOf, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { screenReader } from '#app/phone/accessibility/screenReader';

type Props = {
  icon: IconName;
  iconSize?: number;
  title: string;
  description?: string;
  isOpen: boolean;
  onClose(): void;
};

export function Toast({ icon, iconSize = 48, title, description, isOpen, onClose }: Props) {
  const { t } = useIntl();
  const theme = useTheme();
  const { grey, primary, secondary } = theme.colors;

  // A live region would be silent on iOS, and elsewhere when it is mounted together with its text.
  const text = isOpen && withPause(title, description);
  useEffect(() => {
    if (text) screenReader.announce(text);
  }, [text]);

  const progress = useTiming(isOpen ? 1 : 0, { from: 0, durationMs: 500 });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [300, 0] });
  // With large text the card is taller than the distance that it slides.
  const opacity = progress.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 1, 1] });

  return (
    <Dock {...outOfReach(!isOpen)} $isOpen={isOpen}>
      <Card style={[shadowOf(theme, 'strong'), { opacity, transform: [{ translateY }] }]}>
        <Icon name={icon} size={iconSize} color={primary.main} fill={secondary.main} />
        <Texts marginLeft="xs">
          <Box marginBottom="xxs" paddingRight="s">
            <Text weight={500}>{title}</Text>
          </Box>
          <Text>{description}</Text>
        </Texts>
        <Corner>
          <IconButton
            icon="cross16"
            color={grey.darker}
            accessibilityLabel={t('common.cta.close')}
            testID="close-button"
            onPress={() => onClose()}
          />
        </Corner>
      </Card>
    </Dock>
  );
}

// It clips the card, or a page could be scrolled down to it. The padding is for the shadow.
const Dock = styled.View<{ $isOpen: boolean }>`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding-top: ${activeTheme.spaces.s}px;
  overflow: hidden;
  pointer-events: ${({ $isOpen }) => ($isOpen ? 'box-none' : 'none')};
`;

const Card = styled(Animated.View)`
  flex-direction: row;
  align-items: center;
  margin: ${activeTheme.spaces.xxs}px;
  padding: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const Texts = styled(Box)`
  flex: 1;
`;

const Corner = styled.View`
  position: absolute;
  top: ${activeTheme.spaces.xs}px;
  right: ${activeTheme.spaces.xs}px;
`;
