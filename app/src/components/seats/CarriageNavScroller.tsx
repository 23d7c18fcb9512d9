import { CarriageNav, type CarriageNavProps } from '@zenta/seat-map';
import { type Ref, useState } from 'react';
import { type NativeScrollEvent, ScrollView } from 'react-native';
import { Dividers, LinearGradient } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';

const FADE = 56;

/** The carriages, with a fading edge on each side where there are more of them. */
export function CarriageNavScroller({ ref, ...nav }: CarriageNavProps & { ref: Ref<ScrollView> }) {
  const { background } = useTheme().colors.grey;
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [position, setPosition] = useState<'top' | 'between' | 'end'>('top');
  const fade = { height: FADE, gradientColors: [`${background}ff`, `${background}00`] } as const;

  const follow = ({ contentOffset: { y } }: NativeScrollEvent) =>
    setPosition(y <= 0 ? 'top' : Math.ceil(y) >= contentHeight - height ? 'end' : 'between');

  return (
    <Column>
      {position === 'top' ? null : (
        <>
          <Edge />
          <LinearGradient {...fade} />
        </>
      )}
      <ScrollView
        ref={ref}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={33}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, measured) => setContentHeight(measured)}
      >
        <CarriageNav {...nav} />
      </ScrollView>
      {position !== 'end' && contentHeight > height ? (
        <>
          <LinearGradient {...fade} isBottom />
          <Edge />
        </>
      ) : null}
    </Column>
  );
}

const Column = styled.View`
  flex: 1;
`;

const Edge = styled(Dividers.Horizontal)`
  width: ${FADE}px;
  align-self: center;
`;
