import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconButton } from '../../../../design-system/buttons/IconButton';
import { HTML } from '../../../../design-system/html/HTML';
import { Row, Text } from '../../../../design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '../../../../design-system/styling';
import { useIntl } from '../../../../intl';

type Props = {
  title?: string;
  /** HTML */
  content?: string;
  image: ReactNode;
  bottom: ReactNode;
  backgroundTheme?: string;
  testID?: string;
  onClose(): void;
};

export function ActuHomePageCardLayout({ title, content, image, bottom, ...props }: Props) {
  const { t } = useIntl();
  const { primary, secondary } = useTheme().colors;
  // The name comes from an editor, and only these two families have a dark shade.
  const { main, dark } = props.backgroundTheme === 'secondary' ? secondary : primary;

  return (
    <RaisedCard testID={props.testID}>
      <Clipped>
        <Picture>
          <HalfEllipse style={{ backgroundColor: dark }} />
          {/* In a browser a bare drawing would lie under the shape. */}
          <View>{image}</View>
        </Picture>
        <Texts>
          <Row>
            <Title role="heading" weight="medium">
              {title}
            </Title>
            <Corner>
              <IconButton
                testID="closeButton"
                icon="cross16"
                color={main}
                accessibilityLabel={t('common.cta.close')}
                onPress={props.onClose}
              />
            </Corner>
          </Row>
          <Content>
            <HTML source={{ html: content }} tagsStyles={TAGS} />
          </Content>
          <Row wrapped>{bottom}</Row>
        </Texts>
      </Clipped>
    </RaisedCard>
  );
}

const TAGS = { p: { marginTop: 0, fontWeight: '300' } } as const;

// A shadow is cut off with the content, so two views share the work.
const RaisedCard = shadowed(styled.View`
  border-radius: 6px;
  background-color: ${activeTheme.colors.common.white};
`);

const Clipped = styled(Row)`
  overflow: hidden;
  border-radius: 6px;
`;

const Picture = styled.View`
  width: 89px;
  justify-content: center;
  padding-left: ${activeTheme.spaces.xxxs}px;
`;

const HalfEllipse = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: -65px;
  width: 150px;
  border-radius: 80px;
  transform: scaleY(1.5);
`;

const Texts = styled.View`
  flex: 1;
  gap: ${activeTheme.spaces.xxxs}px;
  padding: 14px;
`;

const Title = styled(Text)`
  flex: 1;
`;

const Corner = styled.View`
  margin-left: ${activeTheme.spaces.xxs}px;
`;

const Content = styled.View`
  min-height: 30px;
`;
