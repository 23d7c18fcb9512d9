import { Icon } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { hasConnectionAfter, LAST, type Rank } from './timingModel';

export const FADED = 0.25;

type Props = { color: string; rank?: Rank };

export const DepartureMarker = ({ color, rank }: Props) => (
  <Gutter style={{ alignSelf: 'flex-end', opacity: rank === LAST ? FADED : 1 }}>
    <Icon name="location16" color={color} />
  </Gutter>
);

export const ArrivalMarker = ({ color, rank }: Props) => (
  <Gutter style={{ opacity: rank === LAST ? 1 : FADED }}>
    {hasConnectionAfter(rank) ? (
      <Icon name="location16" color={color} />
    ) : (
      <Icon name="destination24" size={24} color={color} />
    )}
  </Gutter>
);

/** The ride from one marker to the next. */
export const Track = ({ color }: { color: string }) => (
  <Gutter>
    <Line style={{ backgroundColor: color }} />
  </Gutter>
);

// iOS dashes a border only when it runs all round, so all but its left side is cut off.
export const DashedTrack = () => (
  <Gutter>
    <Slit>
      <DashedFrame />
    </Slit>
  </Gutter>
);

export const Gutter = styled.View`
  align-items: center;
  width: 18px;
`;

const Line = styled.View`
  flex-grow: 1;
  width: 2px;
  min-height: ${activeTheme.spaces.m}px;
  opacity: ${FADED};
`;

const Slit = styled.View`
  flex-grow: 1;
  width: 2px;
  overflow: hidden;
`;

const DashedFrame = styled.View`
  flex-grow: 1;
  width: 8px;
  border: 2px dashed ${activeTheme.colors.grey.dark};
  border-radius: 1px;
`;
