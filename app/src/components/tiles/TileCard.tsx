import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button } from '#app/design-system/buttons/Button';
import { Link } from '#app/design-system/links/Link';
import { Box, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, css, shadowed, useTheme } from '#app/design-system/styling';

type ContentRight = {
  title?: ReactNode;
  content?: ReactNode;
  allowMultipleLineForTitle?: boolean;
  hasNoPaddingBottom?: boolean;
  button?: { name: string; onPress(): void; isLoading?: boolean };
  link?: { name: string; spoken?: string; onPress(): void; linkStyle?: StyleProp<TextStyle> };
  footer?: ReactNode;
};

type Props = {
  contentLeft: ReactNode;
  contentRight: ContentRight;
  onPress?(): void;
  disabled?: boolean;
  rigthRoundedBoxStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card of two parts: a tile on the left, and a lower box with the texts on the right. */
export function TileCard({ contentLeft, contentRight, onPress, disabled, ...props }: Props) {
  const { button, link, footer } = contentRight;

  const parts = (
    <>
      {contentLeft}
      <RightBox $isDisabled={disabled} style={props.rigthRoundedBoxStyle}>
        <Title {...contentRight} />
        <Content {...contentRight} />
        {button ? (
          <AtRight>
            <Button
              small
              label={button.name}
              loading={button.isLoading}
              disabled={disabled}
              onPress={() => button.onPress()}
            />
          </AtRight>
        ) : null}
        {link ? (
          <AtRight>
            <Link
              size="s"
              textStyle={link.linkStyle}
              accessibilityLabel={link.spoken}
              onPress={() => link.onPress()}
            >
              {link.name}
            </Link>
          </AtRight>
        ) : null}
        {footer}
        {props.children}
      </RightBox>
    </>
  );

  if (!onPress) return <PlainCard>{parts}</PlainCard>;

  // Neither a screen reader nor the keyboard reaches a button inside another one.
  const role = button || link ? TOUCH_ONLY : BUTTON;
  return (
    <PressableCard {...role} disabled={disabled} onPress={() => onPress()}>
      {parts}
    </PressableCard>
  );
}

function Title({ title, allowMultipleLineForTitle }: ContentRight) {
  if (typeof title !== 'string') return title;

  return (
    <Text weight="medium" numberOfLines={allowMultipleLineForTitle ? 2 : 1}>
      {title}
    </Text>
  );
}

function Content({ content, allowMultipleLineForTitle, hasNoPaddingBottom }: ContentRight) {
  const { grey } = useTheme().colors;
  if (!content) return <Box paddingTop="xxs" />;
  if (typeof content !== 'string') return content;

  return (
    <Box
      paddingTop={allowMultipleLineForTitle ? 'xxs' : 'xxxs'}
      paddingBottom={hasNoPaddingBottom ? 0 : 'xxs'}
    >
      <Text size="s" color={grey.darker}>
        {content}
      </Text>
    </Box>
  );
}

const BUTTON = { role: 'button' } as const;
const TOUCH_ONLY = { accessible: false, tabIndex: -1 } as const;

const card = css`
  flex-direction: row;
  width: 100%;
  border-radius: 24px;
`;

const PlainCard = styled.View`
  ${card}
`;

const PressableCard = styled(Touchable)`
  ${card}
`;

const RightBox = shadowed(styled.View<{ $isDisabled?: boolean }>`
  flex: 1;
  justify-content: center;
  margin-top: ${activeTheme.spaces.xs}px;
  padding: ${activeTheme.spaces.xs}px;
  border-top-right-radius: 24px;
  border-bottom-right-radius: 24px;
  background-color: ${({ theme: { colors }, $isDisabled }) =>
    $isDisabled ? colors.state.disabled.background : colors.common.white};
`);

const AtRight = styled.View`
  flex-direction: row;
  justify-content: flex-end;
`;
