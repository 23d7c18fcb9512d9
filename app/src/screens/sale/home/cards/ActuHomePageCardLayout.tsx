import type { ReactNode } from 'react';
import { IllustratedCard } from '#app/components/tiles/IllustratedCard';
import { IconButton } from '#app/design-system/buttons/IconButton';
import { HTML } from '#app/design-system/html/HTML';
import { Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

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
    <IllustratedCard testID={props.testID} shapeColor={dark} picture={image}>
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
    </IllustratedCard>
  );
}

const TAGS = { p: { marginTop: 0, fontWeight: '300' } } as const;

const Title = styled(Text)`
  flex: 1;
`;

const Corner = styled.View`
  margin-left: ${activeTheme.spaces.xxs}px;
`;

const Content = styled.View`
  min-height: 30px;
`;
