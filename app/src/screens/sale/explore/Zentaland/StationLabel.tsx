import type { SaleTypes } from '@zenta/core';
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { withPause } from '#app/design-system/accessibility/spoken';
import { Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, shadowed, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { ZENTALAND_MAP_WIDTH } from './drawing/ZentalandDrawing';
import { LABEL_HEIGHT, NAME_PADDING, tagPlacementOf } from './labelLayout';
import type { StationEntry } from './mapPieces';

type Props = {
  entry: StationEntry;
  /** The origin has none. */
  offer?: SaleTypes.StationPrice;
  onPress(offer: SaleTypes.StationPrice): void;
  onKeyboardFocus(): void;
};

const MARKER_REACH = 12;

/** A station's name with its price tag. They are laid out as one row, so nothing is measured. */
export function StationLabel({ entry: { label, marker }, offer, onPress, onKeyboardFocus }: Props) {
  const { l } = useIntl();
  const { common, secondary } = useTheme().colors;
  const isPointedAt = useRef(false);
  const { alignSelf, isBig, isLeft, nameFont, tagFont, tagHeight } = tagPlacementOf(label.id);

  const [x, y] = label.at;
  const row = {
    position: 'absolute',
    top: y - LABEL_HEIGHT / 2,
    height: LABEL_HEIGHT,
    alignItems: 'center',
    flexDirection: isLeft ? 'row-reverse' : 'row',
    ...(isLeft ? { right: ZENTALAND_MAP_WIDTH - x } : { left: x }),
  } as const;

  const name = (
    <Text
      allowFontScaling={false}
      weight={isBig || !offer ? 'bold' : 'medium'}
      color={offer ? common.black : secondary.dark}
      style={{ fontSize: nameFont, paddingHorizontal: NAME_PADDING }}
    >
      {label.text}
    </Text>
  );
  if (!offer) return <View style={row}>{name}</View>;

  const price = l('currency', offer.price);
  const press = () => onPress(offer);

  return (
    <>
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        style={around(marker)}
        onPress={press}
      />
      <Touchable
        role="button"
        aria-label={withPause(label.text, price)}
        style={row}
        onPress={press}
        // A mouse gives the focus too, and the map must not move away under it.
        onHoverIn={() => (isPointedAt.current = true)}
        onHoverOut={() => (isPointedAt.current = false)}
        onFocus={() => isPointedAt.current || onKeyboardFocus()}
      >
        {name}
        <Tag style={{ alignSelf, height: tagHeight }}>
          <Text
            allowFontScaling={false}
            weight="bold"
            color={common.white}
            style={{ fontSize: tagFont }}
          >
            {price}
          </Text>
        </Tag>
      </Touchable>
    </>
  );
}

function around({ at: [x, y], radius }: StationEntry['marker']) {
  const reach = radius + MARKER_REACH;
  return { position: 'absolute', left: x - reach, top: y - reach, padding: reach } as const;
}

const Tag = shadowed(styled.View`
  justify-content: center;
  padding-horizontal: 5px;
  border-radius: 8px;
  background-color: ${activeTheme.colors.primary.dark};
`);
