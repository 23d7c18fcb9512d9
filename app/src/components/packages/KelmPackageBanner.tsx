import { HTML } from '#app/design-system/html/HTML';
import { BadgeText } from '#app/design-system/notices/BadgeText';
import { Icon, Row, Touchable } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

type Props = { description: string; displayCompareKelmModal(): void };

/** Says that the train is a classic-speed one. The whole banner is its information button. */
export function KelmPackageBanner({ description, displayCompareKelmModal }: Props) {
  const { colors, font } = useTheme();
  const color = colors.state.neutral.main;

  return (
    <Touchable role="button" onPress={displayCompareKelmModal}>
      <BadgeText>
        <Row centeredAlign paddingTop="xxxs">
          <Icon onLeft name="logoFull8" size={45} color={color} />
          <Wording>
            <HTML
              source={{ html: description }}
              baseStyle={{ color, fontSize: font.size.m, fontWeight: 500 }}
            />
          </Wording>
          <InfoMark onRight name="info16" color={color} />
        </Row>
      </BadgeText>
    </Touchable>
  );
}

const Wording = styled.View`
  flex: 1;
`;

const InfoMark = styled(Icon)`
  align-self: flex-start;
`;
