import type { ReactNode, Ref } from 'react';
import type { Text as NativeText } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box, Image, type ImageName, Text } from '#app/design-system/primitives';
import { ScrollView } from '#app/design-system/scrolling/ScrollView';
import styled, { activeTheme, shadowed, zIndex } from '#app/design-system/styling';
import { ModalHead, type ModalHeadProps } from './ModalHead';

export type ModalCardProps = ModalHeadProps & {
  titleColor?: string;
  /** A picture across the top, under the head. */
  headBackgroundName?: ImageName;
  noTopSpace?: boolean;
};

type Props = ModalCardProps & {
  titleRef: Ref<NativeText>;
  headingBar: ReactNode;
  children: ReactNode;
};

export function ModalCard(props: Props) {
  const { title, titleColor, titleRef, headBackgroundName, noTopSpace, headingBar } = props;

  return (
    <Stage>
      <RaisedCard>
        <Rounded>
          <ScrollView withBottomIndicator>
            {headBackgroundName ? (
              <>
                <Image
                  name={headBackgroundName}
                  width="100%"
                  height={125}
                  preserveAspectRatio="none"
                />
                <OverPicture>{headingBar}</OverPicture>
              </>
            ) : (
              headingBar
            )}
            <Body
              marginTop={headingBar ? 'xs' : 'l'}
              marginHorizontal="xs"
              marginBottom="s"
              $isOverPicture={!!headBackgroundName}
            >
              <ModalHead {...props} />
              {title ? (
                <Title
                  ref={titleRef}
                  accessible
                  role="heading"
                  centered
                  size="l"
                  weight={500}
                  color={titleColor}
                  $isPulledUp={noTopSpace}
                >
                  {title}
                </Title>
              ) : (
                <Box paddingTop="s" />
              )}
              <FullWidth>{props.children}</FullWidth>
            </Body>
          </ScrollView>
        </Rounded>
      </RaisedCard>
    </Stage>
  );
}

const Stage = styled(SafeAreaView)`
  flex: 1;
  justify-content: center;
`;

const Card = styled.View`
  flex-shrink: 1;
  margin: ${activeTheme.spaces.xs}px;
  border-radius: 12px;
  background-color: ${activeTheme.colors.common.white};
`;

const RaisedCard = shadowed(Card, 'strong');

const Rounded = styled.View`
  flex-shrink: 1;
  border-radius: 12px;
  overflow: hidden;
`;

// In the flow, the buttons would lie under the body that is pulled up over the picture.
const OverPicture = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  z-index: ${zIndex.elevated};
`;

const Body = styled(Box)<{ $isOverPicture: boolean }>`
  align-items: center;
  ${({ $isOverPicture }) => $isOverPicture && 'margin-top: -115px;'}
`;

const Title = styled(Text)<{ $isPulledUp?: boolean }>`
  max-width: 100%;
  margin-top: ${({ theme, $isPulledUp }) => ($isPulledUp ? -15 : theme.spaces.xs)}px;
  margin-bottom: ${activeTheme.spaces.s}px;
`;

const FullWidth = styled.View`
  width: 100%;
`;
