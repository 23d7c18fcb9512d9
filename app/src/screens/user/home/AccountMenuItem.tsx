import { View } from 'react-native';
import { Icon, type IconName, RoundedBox, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';

type Props = {
  title: string;
  subtitles?: (string | undefined)[];
  iconName: IconName;
  incomplete?: boolean;
  onPress(): void;
};

export function AccountMenuItem({ title, subtitles = [], iconName, incomplete, onPress }: Props) {
  const { common, grey, primary, secondary } = useTheme().colors;

  return (
    <RoundedBox onPress={onPress}>
      <Row centeredAlign>
        <View>
          <Icon name={iconName} size={24} color={secondary.main} />
          <Dot name="statusInfo8" size={8} color={incomplete ? secondary.main : common.white} />
        </View>
        <Texts>
          <Text size="l" weight={500}>
            {title}
          </Text>
          {subtitles.filter(Boolean).map(subtitle => (
            <Text key={subtitle} size="s" color={grey.darker}>
              {subtitle}
            </Text>
          ))}
        </Texts>
        <Icon name="arrowRight16" color={primary.main} />
      </Row>
    </RoundedBox>
  );
}

const Dot = styled(Icon)`
  position: absolute;
  top: -5px;
  left: 24px;
`;

const Texts = styled.View`
  flex: 1;
  margin-horizontal: ${activeTheme.spaces.xs}px;
`;
