import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { Box, Row, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

type Props = {
  title: string;
  subtitle?: string;
  titleColor?: string;
  onPressInfo?: () => void;
  isInfoVisible?: boolean;
  /** Left-aligned instead of centred. */
  alignedToStart?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function SectionHeader(props: Props) {
  const { title, subtitle, titleColor, onPressInfo, isInfoVisible, containerStyle } = props;
  const centered = !props.alignedToStart;
  const { t } = useIntl();
  const { colors } = useTheme();

  return (
    <Column marginBottom="s" style={containerStyle} $isCentered={centered}>
      <Row centeredAlign>
        <Title
          role="heading"
          aria-level={2}
          centered={centered}
          size="l"
          weight={500}
          color={titleColor}
        >
          {title}
        </Title>
        {onPressInfo && isInfoVisible ? (
          <Box marginLeft="xxs">
            <IconButton
              icon="info24"
              size={24}
              color={colors.primary.main}
              accessibilityLabel={t('common.accessibility.tooltip')}
              onPress={() => onPressInfo()}
            />
          </Box>
        ) : null}
      </Row>
      {subtitle ? (
        <Box marginTop="xxs">
          <Text centered={centered} size="s" color={colors.grey.darker}>
            {subtitle}
          </Text>
        </Box>
      ) : null}
    </Column>
  );
}

const Column = styled(Box)<{ $isCentered: boolean }>`
  align-items: ${({ $isCentered }) => ($isCentered ? 'center' : 'flex-start')};
`;

const Title = styled(Text)`
  flex-shrink: 1;
`;
