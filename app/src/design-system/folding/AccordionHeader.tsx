import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, css, useTheme } from '#app/design-system/styling';
import { AnimatedArrow } from './AnimatedArrow';
import { useFoldTexts } from './useFoldTexts';

export type AccordionHeading = {
  label: string;
  subtitle?: string;
  icon?: ReactNode;
  headerType?: 'primary' | 'basic';
  /** Flat between two lines, in place of a card. */
  noBlock?: boolean;
  forcedArrowColor?: string;
  touchableRef?: Ref<View>;
};

type Props = AccordionHeading & { isOpen: boolean; onPress(): void };

export function AccordionHeader(props: Props) {
  const { label, subtitle, icon, headerType, noBlock, isOpen } = props;
  const { common, grey, primary } = useTheme().colors;
  const { state, cta } = useFoldTexts(isOpen);
  const isPrimary = headerType === 'primary';

  return (
    <Header
      ref={props.touchableRef}
      role="button"
      aria-expanded={isOpen}
      noFeedback
      onPress={props.onPress}
      $isPrimary={isPrimary}
      $isOpen={isOpen}
      $isFlat={noBlock}
    >
      {icon ? <IconColumn>{icon}</IconColumn> : null}
      <Titles>
        <Title
          accessibilityLabel={withPause(label)}
          weight={noBlock ? 'normal' : 500}
          size={isPrimary ? 'xl' : 'm'}
          color={isPrimary ? primary.dark : undefined}
          $isFlat={noBlock}
        >
          {label}
        </Title>
        {subtitle ? (
          <Subtitle
            accessibilityLabel={withPause(subtitle)}
            size="s"
            weight={headerType === 'basic' ? 'normal' : 500}
            color={isPrimary ? common.black : grey.darker}
          >
            {subtitle}
          </Subtitle>
        ) : null}
        <AccessibleOnlyView>
          <Text>{state}</Text>
          <Text>{cta}</Text>
        </AccessibleOnlyView>
      </Titles>
      <AnimatedArrow
        animate={isOpen}
        color={props.forcedArrowColor ?? (noBlock ? grey.darker : primary.main)}
        withMarginTop={isPrimary}
      />
    </Header>
  );
}

const primaryHeader = css<{ $isOpen: boolean }>`
  align-items: flex-start;
  padding: ${activeTheme.spaces.xs}px;
  border-radius: ${activeTheme.spaces.s}px;
  ${({ $isOpen }) => $isOpen && 'border-bottom-left-radius: 0; border-bottom-right-radius: 0;'}
`;

const Header = styled(Touchable)<{ $isPrimary: boolean; $isOpen: boolean; $isFlat?: boolean }>`
  flex-direction: row;
  align-items: center;
  ${({ $isFlat }) => $isFlat && 'min-height: 44px;'}
  ${({ $isPrimary }) => $isPrimary && primaryHeader}
`;

const IconColumn = styled.View`
  align-self: stretch;
`;

const Titles = styled.View`
  flex: 0.97;
  margin-right: auto;
`;

const Title = styled(Text)<{ $isFlat?: boolean }>`
  padding-vertical: ${({ $isFlat }) => ($isFlat ? 6 : 0)}px;
`;

const Subtitle = styled(Text)`
  margin-top: 6px;
`;
