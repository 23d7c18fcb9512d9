import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Row, Touchable } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';

type Props = { pages: readonly { label: string; content: ReactNode }[] };

/** Pages side by side, as high as the highest. Its dots turn them for mouse and keyboard. */
export function Swiper({ pages }: Props) {
  const { t } = useIntl();
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const count = pages.length;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        // In a browser the arrows turn the pages.
        tabIndex={isBrowser && count > 1 ? 0 : undefined}
        pagingEnabled
        bounces={false}
        scrollEnabled={count > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          if (width) setCurrent(Math.round(nativeEvent.contentOffset.x / width));
        }}
      >
        {pages.map(({ content }, index) => (
          <View key={index} style={width ? { width } : UNMEASURED}>
            {content}
          </View>
        ))}
      </ScrollView>
      {count > 1 ? (
        <Row centeredContent wrapped marginTop="xxs">
          {pages.map(({ label }, index) => (
            <DotButton
              key={index}
              role="button"
              aria-selected={index === current}
              accessibilityLabel={t('common.accessibility.itemList', {
                rank: index + 1,
                count,
                label,
              })}
              onPress={() => strip.current?.scrollTo({ x: index * width })}
            >
              <Dot $isCurrent={index === current} />
            </DotButton>
          ))}
        </Row>
      ) : null}
    </View>
  );
}

const UNMEASURED = { opacity: 0 };

const DotButton = styled(Touchable)`
  padding: 10px;
`;

const Dot = styled.View<{ $isCurrent: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme: { colors }, $isCurrent }) =>
    $isCurrent ? colors.secondary.main : colors.grey.light};
`;
