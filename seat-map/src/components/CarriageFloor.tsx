import { type ReactNode, useCallback, useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import type { FloorName } from '../data/seatMapData';
import { useCarriageFloor } from '../display/useCarriageFloor';
import { useSeatMapParams, useTheme } from '../root/context';
import { Seat } from './Seat';
import { HiddenHeading, Text } from './Text';

type Props = {
  /** By default the plan's own. */
  width?: number;
  floor?: FloorName;
  wordings: { floorName?: string; noSeats: string; trainHead: string; trainTail: string };
  accessibilityLabel: string;
  subTitleComponent?: ReactNode;
};

type FloorView = NonNullable<ReturnType<typeof useCarriageFloor>>;

/** The plan of one floor of the selected carriage, with its seats. */
export function CarriageFloor({ width, floor: floorName, accessibilityLabel, ...titles }: Props) {
  const floor = useCarriageFloor(floorName);
  const template = floor?.template;
  const [loaded, setLoaded] = useState<string>();
  // A browser loads the picture again whenever this handler is a new one.
  const onLoadEnd = useCallback(() => setLoaded(template), [template]);
  if (!floor) return null;

  const { floorplanDimensions: plan, seats } = floor;
  const scale = width && plan.width ? width / plan.width : 1;
  const size = { width: plan.width * scale, height: plan.height * scale };

  return (
    <View {...KEYS} style={size}>
      <Image
        aria-hidden
        testID="floor-plan"
        source={{ uri: template }}
        onLoadEnd={onLoadEnd}
        style={[styles.plan, size]}
      />
      {loaded === template ? (
        <>
          <HiddenHeading
            label={
              seats.length ? accessibilityLabel : `${accessibilityLabel} ${titles.wordings.noSeats}`
            }
          />
          <Titles floor={floor} {...titles} />
          {seats.map(seat => (
            <Seat
              key={seat.seatNumber}
              {...seat}
              xPos={seat.xPos * scale}
              yPos={seat.yPos * scale}
              size={seat.size * scale}
            />
          ))}
        </>
      ) : null}
    </View>
  );
}

const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/** In a browser the arrow keys go from seat to seat, and the tab key leaves the plan. */
const KEYS: object =
  Platform.OS === 'web'
    ? {
        onKeyDown(event: KeyboardEvent & { currentTarget: HTMLElement }) {
          const { key, shiftKey, target, currentTarget } = event;
          const seats = [...currentTarget.querySelectorAll<HTMLElement>('button:enabled')];
          // The browser goes on from the last seat, or back from the first.
          if (key === 'Tab') seats.at(shiftKey ? 0 : -1)?.focus({ preventScroll: true });

          const step = STEPS[key];
          if (!step) return;
          event.preventDefault();
          seats[seats.findIndex(seat => seat === target) + step]?.focus();
        },
      }
    : {};

function Titles({
  floor,
  wordings,
  subTitleComponent,
}: Pick<Props, 'wordings' | 'subTitleComponent'> & { floor: FloorView }) {
  const { isOneFloorCarriage } = useSeatMapParams();
  const look = {
    centered: true,
    uppercase: true,
    weight: 'medium',
    color: useTheme().colors.primary,
  } as const;
  const end = floor.carriageIsTail
    ? wordings.trainTail
    : floor.carriageIsHead && wordings.trainHead;
  const title = isOneFloorCarriage ? end : wordings.floorName;

  return (
    <>
      <View aria-hidden style={[styles.line, { top: isOneFloorCarriage ? 0 : 32 }]}>
        <Text {...look} size={isOneFloorCarriage ? 14 : 30}>
          {floor.carriageNumber}
        </Text>
      </View>
      <View style={[styles.line, { top: isOneFloorCarriage ? 16 : 64 }]}>
        {subTitleComponent ??
          (title ? (
            <Text {...look} size={14}>
              {title}
            </Text>
          ) : null)}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  plan: { position: 'absolute' },
  line: { position: 'absolute', left: 0, right: 0 },
});
