import {
  type Dispatch,
  type ReactNode,
  type RefObject,
  type SetStateAction,
  useEffect,
  useEffectEvent,
  useMemo,
} from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { Button } from '#app/design-system/buttons/Button';
import { Box, Dividers, RoundedBox, Row } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { ExpandHandler, type HandlerLook, type HandlerPosition } from './ExpandHandler';
import { Fold, FoldContent, useContentHeight } from './Fold';
import { useAnimation } from './useAnimation';
import { useScrollOnOpen } from './useScrollOnOpen';

export type ExpandableBoxProps = HandlerLook & {
  /** The box follows each change of it. */
  openedOnMount?: boolean;
  showDetailButtonPosition?: HandlerPosition;
  /** Hides the handler. Use it with `openedOnMount`. */
  alwaysOpened?: boolean;
  disabled?: boolean;
  visibleContent?: ReactNode;
  topLeftContent?: ReactNode;
  children?: ReactNode | ((expand: () => void) => ReactNode);
  withDivider?: boolean;
  buttonLabel?: string;
  buttonOnPress?: () => void;
  /** The scroll view that brings the box into view when it opens. */
  containerScrollRef?: RefObject<ScrollView | null>;
  style?: StyleProp<ViewStyle>;
};

type Props = ExpandableBoxProps & {
  isExpanded: boolean;
  setExpand: Dispatch<SetStateAction<boolean>>;
};

/** An expandable box that its caller controls. */
export function BaseExpandableBox({
  isExpanded,
  setExpand,
  openedOnMount = false,
  showDetailButtonPosition = 'bottom',
  alwaysOpened,
  disabled,
  visibleContent,
  topLeftContent,
  children,
  withDivider,
  buttonLabel,
  buttonOnPress,
  containerScrollRef,
  style,
  ...look
}: Props) {
  const [contentHeight = 0, measure] = useContentHeight();
  const { frameRef, onFoldLayout } = useScrollOnOpen(containerScrollRef, isExpanded, contentHeight);
  const height = useAnimation({ animate: isExpanded }).interpolate({
    inputRange: [0, 1],
    outputRange: [1, isExpanded ? contentHeight + 1 : 1],
  });

  const follow = useEffectEvent((isOpen: boolean) => setExpand(isOpen));
  useEffect(() => void follow(openedOnMount), [openedOnMount]);

  const content = useMemo(
    () => (typeof children === 'function' ? children(() => setExpand(true)) : children),
    [children, setExpand],
  );

  const handlerAt = (position: HandlerPosition) =>
    position === showDetailButtonPosition && !alwaysOpened && !disabled ? (
      <ExpandHandler
        {...look}
        position={position}
        isOpen={isExpanded}
        onPress={() => setExpand(isOpen => !isOpen)}
      />
    ) : null;

  const Frame = look.noBlock ? Box : RoundedBox;
  const looksDisabled = !look.noBlock && disabled && look.rightArrow;

  return (
    <Frame ref={frameRef} style={style} {...(looksDisabled && { disabled })}>
      <TopRow>
        {handlerAt('topLeft')}
        {topLeftContent}
        {handlerAt('topRight')}
      </TopRow>
      {visibleContent}
      {handlerAt('top')}
      <Fold style={{ height }} onLayout={onFoldLayout}>
        {isExpanded ? <FoldContent onLayout={measure}>{content}</FoldContent> : null}
      </Fold>
      {withDivider ? <Dividers.Horizontal marginVertical="s" /> : null}
      {buttonLabel && buttonOnPress ? (
        <Row centeredContent padding="xs">
          <Button label={buttonLabel} onPress={() => buttonOnPress()} />
        </Row>
      ) : null}
      {handlerAt('bottom')}
    </Frame>
  );
}

const TopRow = styled(Row)`
  justify-content: space-between;
`;
