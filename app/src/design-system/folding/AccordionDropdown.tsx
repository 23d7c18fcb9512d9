import { type ReactNode, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { outOfReach } from '#app/design-system/accessibility/keyboard';
import { Box, Dividers, RoundedBox } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { AccordionHeader, type AccordionHeading } from './AccordionHeader';
import { Fold, FoldContent, useContentHeight } from './Fold';
import { useAnimation } from './useAnimation';

export type AccordionHandle = { openAccordion(): void; closeAccordion(): void };

type Props = AccordionHeading & {
  ref?: Ref<AccordionHandle>;
  noShadow?: boolean;
  openedOnMount?: boolean;
  onChange?: (isOpen: boolean) => void;
  openedContentRef?: Ref<View>;
  forcedDividerColor?: string;
  noLayoutDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Its children stay mounted while it is closed, so it may hold the fields of a form. */
export function AccordionDropdown({
  ref,
  noShadow,
  openedOnMount = false,
  onChange,
  openedContentRef,
  forcedDividerColor,
  noLayoutDivider,
  style,
  children,
  ...heading
}: Props) {
  const { grey } = useTheme().colors;
  const [isOpen, setOpen] = useState(openedOnMount);
  const [contentHeight = 1, measure] = useContentHeight();
  const progress = useAnimation({ animate: isOpen });
  const height = useMemo(
    () => progress.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] }),
    [progress, contentHeight],
  );

  const change = (open: boolean) => {
    setOpen(open);
    onChange?.(open);
  };
  useImperativeHandle(ref, () => ({
    openAccordion: () => change(true),
    closeAccordion: () => change(false),
  }));

  const divider = heading.noBlock ? (
    <Dividers.Horizontal marginVertical="xxs" color={grey.background} />
  ) : (
    <Dividers.Horizontal marginVertical="xs" />
  );

  const body = (
    <>
      <AccordionHeader {...heading} isOpen={isOpen} onPress={() => change(!isOpen)} />
      <Fold {...outOfReach(!isOpen)} style={{ height, opacity: progress }}>
        <FoldContent ref={openedContentRef} onLayout={measure}>
          {noLayoutDivider ? null : divider}
          {children}
        </FoldContent>
      </Fold>
    </>
  );

  if (!heading.noBlock)
    return (
      <RoundedBox noShadow={noShadow} style={style}>
        {body}
      </RoundedBox>
    );

  return (
    <Box style={style}>
      <Dividers.Horizontal color={forcedDividerColor ?? grey.light} />
      {body}
      <Dividers.Horizontal color={forcedDividerColor ?? grey.light} />
    </Box>
  );
}
