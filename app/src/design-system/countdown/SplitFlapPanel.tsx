import { Row } from '#app/design-system/primitives';
import styled from '#app/design-system/styling';
import { type DurationKind, SplitFlapDigitGroup } from './SplitFlapDigitGroup';

const KINDS: DurationKind[] = ['days', 'hours', 'minutes', 'seconds'];

/** Takes whole numbers. With more days than two digits hold, it shows nothing. */
export function SplitFlapPanel(left: Record<DurationKind, number>) {
  if (left.days > 99) return null;

  return (
    <Panel role="timer">
      {KINDS.map(kind => (
        <SplitFlapDigitGroup key={kind} kind={kind} duration={left[kind]} />
      ))}
    </Panel>
  );
}

const Panel = styled(Row)`
  width: 360px;
  max-width: 100%;
  align-self: center;
  justify-content: space-evenly;
`;
